using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What simmers: bubbles that rise from the node's place, swell and pop.</summary>
public class Bubbles : Node, IFrameStep
{
    private const int COUNT = 9;
    private const float SPEED = 0.42f;
    private const float POPS_AT = 0.9f;

    private readonly Image[] bubbles = new Image[COUNT];
    private readonly float width, height;
    private double time;

    public Bubbles(float width, float height) : base("Bubbles")
    {
        (this.width, this.height) = (width, height);
        for (int i = 0; i < COUNT; i++)
            Add(bubbles[i] = new Image("screens/items#bubble-" + i % 3) { HitTarget = false });
    }

    void IFrameStep.Step(float dt)
    {
        time += dt * SPEED;
        for (int i = 0; i < COUNT; i++)
        {
            // Neighbours differ in speed, so that the pattern never repeats.
            float age = (float)((time * (0.8f + 0.09f * (i * 4 % COUNT)) + i * 0.38f) % 1.0);
            float grown = MathF.Min(1f, age * 2.4f) * (0.22f + 0.055f * (i * 5 % COUNT));
            Image bubble = bubbles[i];
            bubble.At = new Vector2(((i * 7 % COUNT + 0.5f) / COUNT - 0.5f) * width + 4f * MathF.Sin(age * 9f + i), age * age * height);
            bubble.Scale = new Vector3(age < POPS_AT ? grown : grown * 1.35f);
            bubble.Alpha = age < POPS_AT ? 1f : 0.45f;
        }
    }
}
