using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>A chain between a hand and what hangs on it.</summary>
public sealed class Chain : Graphic
{
    private const float LINK = 17f;

    private static readonly SKPaint ink = Strokes.Round(0xFF2A1733, 13f);
    private static readonly SKPaint steel = Strokes.Round(0xFFC3D2E6, 7f);
    private static readonly SKPaint shade = Strokes.Round(0xFF907EB8, 5f);

    private Flight flight;

    public void Set(in Flight flight) => this.flight = flight;

    protected override bool Draws => true;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Scale(1f / Sprite.ART_PER_UNIT);
        int links = Math.Max(1, (int)(Vector2.Distance(flight.From, flight.To) / LINK));
        DrawLinks(canvas, links, ink, 0f, every: 1);
        DrawLinks(canvas, links, shade, 0.1f, every: 1);
        DrawLinks(canvas, links, steel, 0.2f, every: 2);
    }

    private void DrawLinks(SKCanvas canvas, int links, SKPaint paint, float gap, int every)
    {
        for (int i = 0; i < links; i += every)
        {
            Vector2 from = flight.At((i + gap) / links);
            Vector2 to = flight.At((i + 1 - gap) / links);
            canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
        }
    }
}
