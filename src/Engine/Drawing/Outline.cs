using SkiaSharp;

namespace Engine.Drawing;

/// <summary>A rough line around what is drawn in a picture. Turning a pixel is slow, and many pictures are half empty.</summary>
internal static class Outline
{
    private const int BANDS = 12;

    /// <summary>The share of the rectangle that must be worth drawing as a whole.</summary>
    private const float FULL = 0.85f;

    /// <summary>The line in pixels, or null where the rectangle is as good.</summary>
    public static SKPath? Around(SKPixmap pixels)
    {
        (int First, int Last)[] rows = Fill(pixels.Height);
        (int First, int Last)[] columns = Fill(pixels.Width);
        for (int y = 0; y < pixels.Height; y++)
        {
            ReadOnlySpan<uint> row = pixels.GetPixelSpan<uint>().Slice(y * pixels.RowBytes / sizeof(uint), pixels.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            rows[y] = (first, row.LastIndexOfAnyExcept(0u));
            for (int x = first; x <= rows[y].Last; x++)
            {
                if (row[x] != 0)
                    columns[x] = (Math.Min(columns[x].First, y), y);
            }
        }

        (int First, int Last)[] across = Band(rows);
        (int First, int Last)[] down = Band(columns);
        float size = pixels.Width * (float)pixels.Height;
        float areaAcross = Area(across) * BandSize(pixels.Height);
        float areaDown = Area(down) * BandSize(pixels.Width);
        if (MathF.Min(areaAcross, areaDown) > FULL * size)
            return null;
        return areaAcross <= areaDown
            ? Trace(across, BandSize(pixels.Height), static (along, side) => new SKPoint(side, along))
            : Trace(down, BandSize(pixels.Width), static (along, side) => new SKPoint(along, side));
    }

    private static int BandSize(int length) => (length + BANDS - 1) / BANDS;

    private static (int First, int Last)[] Fill(int length)
    {
        var lines = new (int First, int Last)[length];
        Array.Fill(lines, (int.MaxValue, -1));
        return lines;
    }

    /// <summary>Joins lines to bands, with a pixel to spare for smooth edges.</summary>
    private static (int First, int Last)[] Band((int First, int Last)[] lines)
    {
        int size = BandSize(lines.Length);
        (int First, int Last)[] bands = Fill((lines.Length + size - 1) / size);
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].Last < 0)
                continue;
            foreach (int near in (ReadOnlySpan<int>)[Math.Max(0, i - 1), Math.Min(lines.Length - 1, i + 1)])
            {
                ref (int First, int Last) band = ref bands[near / size];
                band = (Math.Min(band.First, lines[i].First - 1), Math.Max(band.Last, lines[i].Last + 2));
            }
        }

        return bands;
    }

    private static float Area((int First, int Last)[] bands)
    {
        float area = 0;
        foreach ((int first, int last) in bands)
            area += last < 0 ? 0 : last - first;
        return area;
    }

    /// <summary>Goes down one side of the bands and up the other; each island has its own line.</summary>
    private static SKPath Trace((int First, int Last)[] bands, int size, Func<float, float, SKPoint> place)
    {
        using var path = new SKPathBuilder();
        for (int start = 0; start < bands.Length; start++)
        {
            if (bands[start].Last < 0)
                continue;
            int end = start;
            path.MoveTo(place(start * size, bands[start].First));
            for (; end < bands.Length && bands[end].Last >= 0; end++)
            {
                path.LineTo(place(end * size, bands[end].Last));
                path.LineTo(place((end + 1) * size, bands[end].Last));
            }

            for (int i = end - 1; i >= start; i--)
            {
                path.LineTo(place((i + 1) * size, bands[i].First));
                path.LineTo(place(i * size, bands[i].First));
            }

            path.Close();
            start = end;
        }

        return path.Detach();
    }
}
