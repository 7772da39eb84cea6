using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Down that sinks from above, swaying and turning, as after a pillow fight.</summary>
public class Feathers : Node, IFrameStep
{
    private const int COUNT = 10;
    private const float SPEED = 0.055f;

    private readonly Image[] feathers = new Image[COUNT];
    private double time;

    public Feathers(float width, float height) : base("Feathers")
    {
        Size = new Vector2(width, height);
        for (int i = 0; i < COUNT; i++)
            Add(feathers[i] = Placing.Decor("screens/wardrobe#feather"));
    }

    void IFrameStep.Step(float dt)
    {
        time += dt * SPEED;
        for (int i = 0; i < COUNT; i++)
        {
            // Neighbours differ in speed, so that the pattern never repeats.
            float age = (float)((time * (0.8f + 0.06f * (i * 3 % COUNT)) + i * 0.37f) % 1.0);
            float swing = MathF.Sin(age * 26f + i);
            feathers[i].At = new Vector2(((i * 7 % COUNT + 0.5f) / COUNT - 0.5f) * Width + 42f * swing, (0.55f - age * 1.1f) * Height);
            feathers[i].Rotation = i * 47f + 34f * MathF.Cos(age * 26f + i);
        }
    }
}
