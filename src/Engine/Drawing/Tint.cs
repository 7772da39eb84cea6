using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Paints that multiply a picture by a colour. Used on the drawing thread only.</summary>
public static class Tint
{
    private const int MAX_FILTERS = 1024;
    private static readonly Dictionary<uint, SKColorFilter> filters = [];
    private static readonly SKPaint paints = new();

    /// <summary>For whatever fades as one picture: set its colour's alpha just before use.</summary>
    internal static readonly SKPaint Layer = new();

    /// <summary>The paint for a tint, valid until the next call; none where nothing changes.</summary>
    public static SKPaint? Paint(SKColor tint, float alpha)
    {
        float all = MathF.Min(1, alpha) * tint.Alpha / 255f;
        uint colour = (uint)tint & 0xFFFFFF;
        if (colour == 0xFFFFFF && all >= 1)
            return null;
        paints.Color = SKColors.White.WithAlpha((byte)MathF.Round(all * 255));
        paints.ColorFilter = colour == 0xFFFFFF ? null : Filter(colour);
        return paints;
    }

    private static SKColorFilter Filter(uint colour)
    {
        if (filters.TryGetValue(colour, out SKColorFilter? filter))
            return filter;
        if (filters.Count >= MAX_FILTERS)
            filters.Clear();
        return filters[colour] = SKColorFilter.CreateBlendMode((SKColor)(0xFF000000 | colour), SKBlendMode.Modulate);
    }
}
