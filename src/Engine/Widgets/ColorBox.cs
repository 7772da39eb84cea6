using SkiaSharp;

namespace Engine.Widgets;

/// <summary>The node's rectangle in one colour: curtains, fades, lines. It stops taps, also while it is clear.</summary>
public class ColorBox : Graphic
{
    private static readonly SKPaint paint = new();

    public ColorBox(Drawing.Color color)
    {
        Color = color;
        HitTarget = true;
    }

    protected override bool Draws => Color.A > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        paint.Color = (Color with { A = Color.A * alpha }).ToSkia();
        canvas.DrawRect(Frame, paint);
    }
}
