using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The arrow that says "can level up". It hops now and then, amid a glitter of half its size.</summary>
public class UpgradeMarker : Image, IFrameStep
{
    private const float PERIOD = 1.4f;
    private const float HOPS_FOR = 0.45f;
    private const float HEIGHT = 18f;

    private float time;

    public UpgradeMarker() : base("screens/heroes#upgrade-marker")
    {
        HitTarget = false;
        Scale = new Vector3(3f);
    }

    void IFrameStep.Step(float dt)
    {
        time = (time + dt) % PERIOD;
        Y = time < HOPS_FOR ? HEIGHT * MathF.Sin(time / HOPS_FOR * MathF.PI) : 0f;
    }
}
