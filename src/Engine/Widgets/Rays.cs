using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Rays in all directions from the node's pivot, as far as the edge of the screen and beyond. Their colour should be mostly clear.</summary>
public class Rays : Graphic
{
    private const int COUNT = 22;
    private const float SHARE = 0.46f;
    private const float LENGTH = 1440;

    private static readonly SKPaint paint = new() { IsAntialias = true };
    private static readonly SKPath rays = Make();

    public Rays(Drawing.Color color) => Color = color;

    protected override bool Draws => Color.A > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        paint.Color = (Color with { A = Color.A * alpha }).ToSkia();
        canvas.DrawPath(rays, paint);
    }

    private static SKPath Make()
    {
        using var path = new SKPathBuilder();
        for (int i = 0; i < COUNT; i++)
        {
            path.MoveTo(0, 0);
            path.LineTo(Edge(i));
            path.LineTo(Edge(i + SHARE));
            path.Close();
        }
        return path.Detach();
    }

    private static SKPoint Edge(float ray)
    {
        (float sin, float cos) = MathF.SinCos(2 * MathF.PI * (ray + 0.25f) / COUNT);
        return new SKPoint(LENGTH * cos, LENGTH * sin);
    }
}
