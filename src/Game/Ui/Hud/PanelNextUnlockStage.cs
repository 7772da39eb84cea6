using Engine.Widgets;

namespace Ui;

/// <summary>Announces the stage of the next unlock.</summary>
public partial class PanelNextUnlockStage : VhoBehaviour
{
    public Label textNextUnlock, textStage;
    public int nextUnlockStage = -1;
    public float animTimer;
    public const float animMovePeriod = 0.5f;
    public const float animPeriod = 5f;
    public const float animDeltaY = 100f;
    public Vector2 firstPos;

    public void StartAnim(int stage) { }

    public void StopAnim() { }
}
