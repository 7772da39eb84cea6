using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A few sparks that come and go over something that is ready.</summary>
public class Twinkles : Node, IFrameStep
{
    private const int SPARKS = 4;
    private const float PERIOD = 1.6f;
    private const float SIZE = 0.7f;

    private readonly Image[] sparks = new Image[SPARKS];
    private float time;

    public Twinkles(float width, float height)
    {
        for (int i = 0; i < SPARKS; i++)
        {
            sparks[i] = new Image(Drawn.Spark(Engine.Drawing.Color.White))
            {
                HitTarget = false,
                Scale = Vector3.Zero,
                At = new((i + 0.5f - SPARKS / 2f) / SPARKS * width, (i % 2 == 0 ? 0.28f : -0.24f) * height),
            };
            Add(sparks[i]);
        }
    }

    void IFrameStep.Step(float dt)
    {
        time = (time + dt / PERIOD) % 1f;
        for (int i = 0; i < SPARKS; i++)
        {
            // Each shines for the first half of its turn.
            float turn = (time + i * 0.37f) % 1f;
            sparks[i].Scale = new Vector3(turn < 0.5f ? SIZE * MathF.Sin(turn * MathF.Tau) : 0f);
        }
    }
}
