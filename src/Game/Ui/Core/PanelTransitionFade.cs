using Engine.Widgets;

namespace Ui;

/// <summary>Darkens the screen while the battle moves to another place.</summary>
public partial class PanelTransitionFade : VhoBehaviour
{
    public Image transitionFadeImage;
    public float time;
    public bool callTransitionEventNow, willCallTransitionEvent;

    public void StartAnim()
    {
    }
}
