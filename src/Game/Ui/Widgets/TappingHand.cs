using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Taps on the node's place, so that nobody has to be told to, and leaves whoever taps himself alone.</summary>
public class TappingHand : Node, IFrameStep
{
    private const float SIZE = 2.1f;
    private const float PERIOD = 0.62f;
    private const float FALL = 0.35f;
    private const float PATIENCE = 1f;
    private const float FADES_IN = 0.2f;

    private static readonly Vector2 fingertip = new(-30f, 104f);
    private static readonly Vector2 raised = new(34f, -46f);

    private readonly Image hand, burst;
    private float time, timeAlone;

    public TappingHand() : base("TappingHand") => Add(
        burst = new Image("screens/items#burst") { HitTarget = false },
        hand = new Image("screens/items#hand") { Rotation = 8f, HitTarget = false });

    public void Begin()
    {
        (time, timeAlone) = (0f, PATIENCE);
        Active = true;
    }

    public void LeaveAlone() => timeAlone = 0f;

    void IFrameStep.Step(float dt)
    {
        time = (time + dt / PERIOD) % 1f;
        timeAlone += dt;
        Alpha = Math.Clamp((timeAlone - PATIENCE) / FADES_IN, 0f, 1f);
        float rest = MathF.Max(0f, (time - FALL) / (1f - FALL));
        float height = time < FALL ? 1f - Easing.SineEaseIn(time / FALL, 0f, 1f, 1f) : Easing.SineEaseOut(rest, 0f, 1f, 1f);
        hand.At = height * raised - fingertip;
        hand.Scale = new Vector3(SIZE * (1f + 0.1f * height));
        burst.Scale = new Vector3(0.3f + 0.5f * rest);
        burst.Alpha = time < FALL ? 0f : 1f - rest * rest;
    }
}
