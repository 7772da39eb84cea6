namespace Ui;

/// <summary>The curtain between the hub and the battle; the screen changes behind it.</summary>
public partial class PanelTransitionSpine : VhoBehaviour
{
    public float time;
    public bool callTransitionEventNow, willCallTransitionEvent;
    public UiState uiStateToTransitionTo;

    public void StartAnim(UiState uiStateToTransitionTo)
    {
    }

    public bool IsPlaying() => time < GetTotalTime();

    public float GetAnimRatioClose() => time / GetTotalTime();

    public float GetTotalTime() => 1.366f;
}
