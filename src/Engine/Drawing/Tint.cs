using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Paints that multiply a picture by a colour. Used on the drawing thread only.</summary>
public static class Tint
{
    private const int MAX_FILTERS = 1024;
    private static readonly Dictionary<uint, SKColorFilter> Filters = [];
    private static readonly SKPaint Paints = new() { IsAntialias = true };

    /// <summary>For whatever fades as one picture: set its colour's alpha just before use.</summary>
    internal static readonly SKPaint Layer = new();

    /// <summary>The paint for a tint, valid until the next call; none where nothing changes.</summary>
    public static SKPaint? Paint(SKColor tint, float alpha)
    {
        float all = MathF.Min(1, alpha) * tint.Alpha / 255f;
        uint colour = (uint)tint & 0xFFFFFF;
        if (colour == 0xFFFFFF && all >= 1)
            return null;
        Paints.Color = SKColors.White.WithAlpha((byte)MathF.Round(all * 255));
        Paints.ColorFilter = colour == 0xFFFFFF ? null : Filter(colour);
        return Paints;
    }

    private static SKColorFilter Filter(uint colour)
    {
        if (Filters.TryGetValue(colour, out SKColorFilter? filter))
            return filter;
        if (Filters.Count >= MAX_FILTERS)
            Filters.Clear();
        return Filters[colour] = SKColorFilter.CreateBlendMode((SKColor)(0xFF000000 | colour), SKBlendMode.Modulate);
    }
}
