using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>Darkens the battle while it moves to another place.</summary>
public class PanelTransitionFade : VhoBehaviour
{
    public const float DUR_CLOSE = 0.2f, DUR_STAY = 0.4f, DUR_OPEN = 0.2f;

    public ColorBox transitionFadeImage;
    public float time;

    /// <summary>The screen is covered now; whoever acts on it clears it.</summary>
    public bool callTransitionEventNow;

    public bool willCallTransitionEvent;

    public PanelTransitionFade() => Node.Add(transitionFadeImage = new ColorBox(Color.Black) { Anchor = Engine.Scene.Anchor.Fill, HitTarget = false, Active = false });

    public override void Register()
    {
        AddToUpdates();
        AddToInits();
    }

    public override void Init()
    {
        callTransitionEventNow = willCallTransitionEvent = false;
        time = DUR_CLOSE;
    }

    public void StartAnim()
    {
        time = 0f;
        transitionFadeImage.Active = true;
        transitionFadeImage.Color = Color.Black;
        willCallTransitionEvent = true;
    }

    public override void VhoUpdate(float dt)
    {
        if (!transitionFadeImage.Active)
            return;
        time += dt;
        if (willCallTransitionEvent && time >= DUR_CLOSE)
        {
            callTransitionEventNow = true;
            willCallTransitionEvent = false;
        }
        float left = DUR_CLOSE + DUR_STAY + DUR_OPEN - time;
        transitionFadeImage.Color = Color.Black.WithAlpha(Math.Clamp(MathF.Min(time / DUR_CLOSE, left / DUR_OPEN), 0f, 1f));
        transitionFadeImage.Active = left > 0f;
    }
}
