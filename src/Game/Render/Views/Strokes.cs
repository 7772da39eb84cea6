using SkiaSharp;

namespace Render;

internal static class Strokes
{
    public static SKPaint Round(uint color, float width) =>
        new() { Color = new SKColor(color), IsAntialias = true, IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
}
