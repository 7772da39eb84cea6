using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>Lazy tongs of wood that stretch as far as need be.</summary>
public sealed class Tongs : Graphic
{
    private const float BAR = 90f;

    /// <summary>The share of a bar that a cell covers at full stretch.</summary>
    private const float STRETCH = 0.86f;

    private const float PIN = 6.4f;
    private const float PIN_HEAD = 3.6f;

    private static readonly SKPaint ink = Strokes.Round(0xFF2A1733, 14.5f);
    private static readonly SKPaint shade = Strokes.Round(0xFFB1693F, 9f);
    private static readonly SKPaint wood = Strokes.Round(0xFFF0B46C, 9f);
    private static readonly SKPaint light = Strokes.Round(0xFFFFE3A0, 2.6f);
    private static readonly SKPaint pin = new() { Color = new SKColor(0xFF2A1733), IsAntialias = true };
    private static readonly SKPaint pinHead = new() { Color = new SKColor(0xFFFFD23F), IsAntialias = true };

    private Vector2 from;
    private float degrees;
    private float length;
    private int cells;

    /// <summary>Lays them from a point in the direction of an angle; the whole reach decides how many bars they have.</summary>
    public void Set(Vector2 from, float degrees, float length, float reach)
    {
        (this.from, this.degrees, this.length) = (from, degrees, length);
        cells = Math.Max(2, (int)MathF.Ceiling(reach / (BAR * STRETCH)));
    }

    protected override bool Draws => true;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Scale(1f / Sprite.ART_PER_UNIT);
        canvas.Translate(from.X, from.Y);
        canvas.RotateDegrees(degrees);
        float step = length / cells;
        float half = MathF.Sqrt(MathF.Max(PIN * PIN, BAR * BAR - step * step)) / 2f;
        DrawBars(canvas, step, half, shade, hasLight: false);
        DrawBars(canvas, step, -half, wood, hasLight: true);
        for (int i = 0; i <= cells; i++)
        {
            DrawPin(canvas, i * step, half);
            DrawPin(canvas, i * step, -half);
            if (i < cells)
                DrawPin(canvas, (i + 0.5f) * step, 0f);
        }
    }

    private void DrawBars(SKCanvas canvas, float step, float half, SKPaint paint, bool hasLight)
    {
        for (int i = 0; i < cells; i++)
        {
            float x = i * step;
            // Ink is thicker below.
            canvas.DrawLine(x - 0.5f, half + 1.5f, x + step - 0.5f, 1.5f - half, ink);
            canvas.DrawLine(x, half, x + step, -half, paint);
            if (hasLight)
                canvas.DrawLine(x + 1f, half - 2.2f, x + step + 1f, -half - 2.2f, light);
        }
    }

    private static void DrawPin(SKCanvas canvas, float x, float y)
    {
        canvas.DrawCircle(x, y, PIN, pin);
        canvas.DrawCircle(x + 0.4f, y - 0.6f, PIN_HEAD, pinHead);
    }
}
