using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A dish cover that lifts a little now and then: something is about to come.</summary>
public class LiftedLid : Image, IFrameStep
{
    private const float PERIOD = 4f;
    private const float LIFTS_FOR = 0.9f;
    private const float HEIGHT = 26f;
    private const float TILT = 5f;

    private readonly float rest;
    private float time;

    public LiftedLid() : base("screens/rifts#lid-large")
    {
        HitTarget = false;
        Y = rest = 82f;
    }

    void IFrameStep.Step(float dt)
    {
        time = (time + dt) % PERIOD;
        float lift = time < LIFTS_FOR ? MathF.Sin(time / LIFTS_FOR * MathF.PI) : 0f;
        Y = rest + lift * HEIGHT;
        Rotation = lift * TILT;
    }
}
