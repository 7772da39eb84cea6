using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Stretched pictures as pixels of their final size, which are drawn several times faster. They are made for what looks
/// alike in two drawings running, and freed after the first that doesn't show them.
/// </summary>
internal static class StretchedPixels
{
    /// <summary>In square units of the picture. What is smaller gains little, and the bars over fighters hardly ever rest.</summary>
    private const float SMALL = 8000f;

    /// <param name="Corner">Where in a pixel the picture begins; what moves looks different each time.</param>
    private readonly record struct Look(Raster Raster, SKSize Size, float Scale, SKPoint Corner);

    private static Dictionary<Look, SKImage?> shown = [];
    private static Dictionary<Look, SKImage?> shownBefore = [];
    private static long size;

    /// <summary>Fills a rectangle by stretching the middle of a picture, on a canvas that is neither turned nor distorted.</summary>
    public static void Draw(SKCanvas canvas, Raster raster, SKRectI middle, SKRect all)
    {
        if (canvas.QuickReject(all))
            return;
        if (all.Width * all.Height < SMALL)
        {
            raster.Stretch(canvas, middle, all, null);
            return;
        }

        SKMatrix m = canvas.TotalMatrix;
        SKRect place = m.MapRect(all);
        var pixels = SKRectI.Ceiling(place, outwards: true);
        var look = new Look(raster, all.Size, m.ScaleX, new SKPoint(place.Left - pixels.Left, place.Top - pixels.Top));
        if (!shown.TryGetValue(look, out SKImage? image))
        {
            if (shownBefore.Remove(look, out image))
                image ??= Make(m, raster, middle, all, pixels);
            shown[look] = image;
        }

        if (image == null)
        {
            raster.Stretch(canvas, middle, all, null);
            return;
        }

        int state = canvas.Save();
        canvas.SetMatrix(SKMatrix.CreateTranslation(pixels.Left, pixels.Top));
        canvas.DrawImage(image, 0, 0, Raster.Exact);
        canvas.RestoreToCount(state);
    }

    /// <summary>Call it after each drawing.</summary>
    public static void EndDrawing()
    {
        foreach (SKImage? image in shownBefore.Values)
        {
            size -= image?.Info.BytesSize64 ?? 0;
            image?.Dispose();
        }

        shownBefore.Clear();
        (shown, shownBefore) = (shownBefore, shown);
    }

    private static SKImage? Make(SKMatrix m, Raster raster, SKRectI middle, SKRect all, SKRectI pixels)
    {
        var info = new SKImageInfo(pixels.Width, pixels.Height);
        if (size + info.BytesSize64 > Pictures.MEMORY)
            return null;
        using var surface = SKSurface.Create(info);
        if (surface == null)
            return null;
        size += info.BytesSize64;
        m.TransX -= pixels.Left;
        m.TransY -= pixels.Top;
        surface.Canvas.SetMatrix(m);
        raster.Stretch(surface.Canvas, middle, all, null);
        return surface.Snapshot();
    }
}
