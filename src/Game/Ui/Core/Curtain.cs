using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Two halves of a kitchen curtain. They are posed by the seconds since an animation began, and hang still in between.</summary>
public class Curtain : Node
{
    private const float CLOSES = 0.6f;
    private const float WIDTH = 470f;
    private const float OVERLAP = 34f;

    private readonly Image left, right;

    public Curtain()
    {
        Anchor = Anchor.Fill;
        Add(left = Half(), right = Half());
        right.ScaleX = -1f;
    }

    /// <summary>Drawn shut; the last bit settles softly.</summary>
    public void Close(float time) => Pose(Easing.BackEaseOut(MathF.Min(time, CLOSES), 0f, 1f, CLOSES));

    public void Open(float time, float duration) => Pose(Easing.CubicEaseIn(MathF.Min(time, duration), 1f, -1f, duration));

    private void Pose(float closed)
    {
        float x = (1f - closed) * (WIDTH + OVERLAP) - OVERLAP;
        left.X = -x;
        right.X = x;
    }

    private static Image Half() => new("screens/curtain#curtain") { Pivot = new(1f, 0.5f) };
}
