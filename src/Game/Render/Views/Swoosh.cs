using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>The trail of something thrown: white with an orange edge, pointed where it began.</summary>
public sealed class Swoosh : Graphic
{
    private const int STEPS = 32;

    /// <summary>Where it is widest; from there it hides behind what was thrown.</summary>
    private const float WIDEST = 0.8f;

    /// <summary>The light core lies a little higher.</summary>
    private const float LIFT = 3f;

    private static readonly SKPaint edge = Strokes.Round(0xFFFF9A2B, 1f);
    private static readonly SKPaint core = Strokes.Round(0xFFFFFFFF, 1f);

    private Flight flight;
    private float tail;
    private float head;
    private float width;

    public void Set(in Flight flight, float tail, float head, float width) =>
        (this.flight, this.tail, this.head, this.width) = (flight, tail, head, width);

    protected override bool Draws => tail != head;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Scale(1f / Sprite.ART_PER_UNIT);
        DrawBand(canvas, edge, width, 0f);
        DrawBand(canvas, core, width * 0.62f, LIFT);
    }

    private void DrawBand(SKCanvas canvas, SKPaint paint, float width, float lift)
    {
        Vector2 from = flight.At(tail);
        for (int i = 1; i <= STEPS; i++)
        {
            float share = i / (float)STEPS;
            Vector2 to = flight.At(tail + (head - tail) * share);
            paint.StrokeWidth = width * (share < WIDEST ? share / WIDEST : 1f - (share - WIDEST) / (1f - WIDEST) * 0.6f);
            canvas.DrawLine(from.X, from.Y - lift, to.X, to.Y - lift, paint);
            from = to;
        }
    }
}
