using SkiaSharp;

namespace Engine.Drawing;

/// <summary>The pixels of a picture for one scale.</summary>
internal sealed class Raster : IDisposable
{
    /// <summary>From this size on it pays to leave the emptiness out of a mere copy.</summary>
    private const int LARGE = 1 << 16;

    internal static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest, SKMipmapMode.None);
    private static readonly SKPaint plain = new();

    public required SKImage Image { get; init; }

    /// <summary>A line around what is drawn, in the picture's own units, and the pixels to fill it with; null where the rectangle is as good.</summary>
    public SKPath? Outline { get; init; }

    public SKShader? Shader { get; init; }

    /// <summary>Where the pixels lie in the picture's own units.</summary>
    public required SKRect Place { get; init; }

    /// <summary>The same corner in whole pixels.</summary>
    public required int Left { get; init; }
    public required int Top { get; init; }

    public required float Scale { get; init; }
    public required int Step { get; init; }
    public required int Generation { get; init; }

    public static Raster Make(SKPicture vectors, SKRect bounds, float scale, int step, int generation)
    {
        // One clear pixel around the art lets turned pictures have smooth edges.
        int left = (int)MathF.Floor(bounds.Left * scale) - 1;
        int top = (int)MathF.Floor(bounds.Top * scale) - 1;
        int right = (int)MathF.Ceiling(bounds.Right * scale) + 1;
        int bottom = (int)MathF.Ceiling(bounds.Bottom * scale) + 1;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(right - left, bottom - top))
            ?? throw new InvalidOperationException($"There is no room for {right - left} x {bottom - top} pixels.");
        SKCanvas canvas = surface.Canvas;
        canvas.Translate(-left, -top);
        canvas.Scale(scale);
        canvas.DrawPicture(vectors);
        SKImage image = surface.Snapshot();
        var toPicture = SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, left / scale, top / scale);
        using SKPixmap pixels = image.PeekPixels();
        SKPath? outline = Drawing.Outline.Around(pixels);
        outline?.Transform(toPicture);
        return new Raster
        {
            Image = image,
            Outline = outline,
            Shader = outline == null ? null : image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Picture.Smooth, toPicture),
            Place = new SKRect(left / scale, top / scale, right / scale, bottom / scale),
            Left = left,
            Top = top,
            Scale = scale,
            Step = step,
            Generation = generation,
        };
    }

    /// <summary>Draws it pixel on pixel, with the picture's pivot on a whole one.</summary>
    public void Copy(SKCanvas canvas, float x, float y, SKPaint? paint)
    {
        int state = canvas.Save();
        if (Outline != null && Pictures.DrawnInMemory && Image.Width * Image.Height >= LARGE)
        {
            canvas.SetMatrix(SKMatrix.CreateScaleTranslation(Scale, Scale, x, y));
            canvas.ClipPath(Outline);
        }

        canvas.SetMatrix(SKMatrix.CreateTranslation(x + Left, y + Top));
        canvas.DrawImage(Image, 0, 0, Exact, paint);
        canvas.RestoreToCount(state);
    }

    /// <summary>Draws what lies within <see cref="Outline"/>.</summary>
    public void Fill(SKCanvas canvas, SKPaint? paint)
    {
        paint ??= plain;
        paint.Shader = Shader;
        canvas.DrawPath(Outline!, paint);
        paint.Shader = null;
    }

    /// <summary>Stretches the middle, in pixels, so that the whole fills a rectangle.</summary>
    public void Stretch(SKCanvas canvas, SKRectI middle, SKRect all, SKPaint? paint)
    {
        int state = canvas.Save();
        canvas.Scale(1 / Scale);
        canvas.DrawImageNinePatch(
            Image, middle, new SKRect(all.Left * Scale, all.Top * Scale, all.Right * Scale, all.Bottom * Scale), SKFilterMode.Linear, paint);
        canvas.RestoreToCount(state);
    }

    public SKRect ToPixels(SKRect part) => new(
        (part.Left - Place.Left) * Scale, (part.Top - Place.Top) * Scale,
        (part.Right - Place.Left) * Scale, (part.Bottom - Place.Top) * Scale);

    public void Dispose()
    {
        Outline?.Dispose();
        Shader?.Dispose();
        Image.Dispose();
    }
}
