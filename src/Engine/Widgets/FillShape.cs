using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Limits a canvas to the filled part of a rectangle.</summary>
internal sealed class FillShape
{
    // Ink and shadow lie a little outside of a picture's rectangle.
    private const float ROOM = 30f;

    private SKPath? wedge;
    private (SKRect Frame, float Amount) made;

    public void Clip(SKCanvas canvas, SKRect frame, Fill fill, float amount)
    {
        var part = SKRect.Inflate(frame, ROOM, ROOM);
        switch (fill)
        {
            case Fill.FromLeft: part.Right = frame.Left + frame.Width * amount; break;
            case Fill.FromRight: part.Left = frame.Right - frame.Width * amount; break;
            case Fill.FromBottom: part.Top = frame.Bottom - frame.Height * amount; break;
            case Fill.FromTop: part.Bottom = frame.Top + frame.Height * amount; break;
            default:
                canvas.ClipPath(Wedge(part, fill == Fill.Clockwise ? amount : -amount), SKClipOperation.Intersect, antialias: true);
                return;
        }
        canvas.ClipRect(part, SKClipOperation.Intersect, antialias: true);
    }

    // Begins at the top; its corners lie outside of the rectangle, so straight lines do.
    private SKPath Wedge(SKRect frame, float amount)
    {
        if (wedge != null && made == (frame, amount))
            return wedge;
        wedge?.Dispose();
        made = (frame, amount);
        float radius = frame.Width + frame.Height;
        int steps = 1 + (int)(MathF.Abs(amount) * 8);
        using var builder = new SKPathBuilder();
        builder.MoveTo(frame.MidX, frame.MidY);
        for (int i = 0; i <= steps; i++)
        {
            (float sin, float cos) = MathF.SinCos(amount * i / steps * MathF.Tau);
            builder.LineTo(frame.MidX + sin * radius, frame.MidY - cos * radius);
        }
        builder.Close();
        return wedge = builder.Detach();
    }
}
