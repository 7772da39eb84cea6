using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A flame that licks upwards from its foot.</summary>
public class Flame : Image, IFrameStep
{
    private const float PERIOD = 0.42f;

    private readonly float scale;
    private readonly float turn;
    private readonly float side;
    private float time;

    /// <param name="turn">Degrees to its own side.</param>
    /// <param name="side">-1 for left, 1 for right: two flames mirror each other.</param>
    public Flame(float scale, float turn, float side) : base("screens/rifts#flame")
    {
        (this.scale, this.turn, this.side) = (scale, turn, side);
        HitTarget = false;
        Pivot = new Vector2(0.5f, 1f / 6f);
        time = side > 0f ? PERIOD / 3f : 0f;
        Lick();
    }

    void IFrameStep.Step(float dt)
    {
        time = (time + dt) % PERIOD;
        Lick();
    }

    private void Lick()
    {
        float swing = MathF.Sin(time / PERIOD * MathF.Tau);
        Scale = new Vector3(-side * scale * (1f - 0.03f * swing), scale * (1f + 0.06f * swing), 1f);
        Rotation = -side * (turn + 2f * swing);
    }
}
