using Engine.Drawing;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>A coin or another thing to collect. On its way to a counter it draws a pale tail.</summary>
public sealed class Pickup(Picture picture) : Sprite(picture)
{
    private const float TAIL_WIDTH = 9f;

    private static readonly SKPath leaf = MakeLeaf();
    private static readonly SKPaint paint = new() { Color = new SKColor(0xD9FFE07A), IsAntialias = true };

    /// <summary>From the thing to the end of its tail, in units of the battle; zero for none.</summary>
    public Vector2 Tail { get; set; }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (Tail != Vector2.Zero)
        {
            int state = canvas.Save();
            canvas.RotateRadians(MathF.Atan2(-Tail.Y, Tail.X));
            canvas.Scale(Tail.Length(), TAIL_WIDTH / ART_PER_UNIT);
            canvas.DrawPath(leaf, paint);
            canvas.RestoreToCount(state);
        }
        base.Draw(canvas, alpha);
    }

    /// <summary>One unit long, widest where the thing is.</summary>
    private static SKPath MakeLeaf()
    {
        using var path = new SKPathBuilder();
        path.MoveTo(0f, -1f);
        path.QuadTo(0.55f, -0.7f, 1f, 0f);
        path.QuadTo(0.55f, 0.7f, 0f, 1f);
        path.Close();
        return path.Detach();
    }
}
