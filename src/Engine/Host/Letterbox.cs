using SkiaSharp;

namespace Engine.Host;

/// <summary>Where the portrait view lies in a window of any shape.</summary>
public static class Letterbox
{
    /// <summary>Width over height of the widest and of the narrowest view.</summary>
    public const float WIDEST = 9f / 16f;

    public const float NARROWEST = 1f / 2f;

    public static SKRectI Fit(int width, int height)
    {
        int viewWidth = Math.Max(1, Math.Min(width, (int)MathF.Round(height * WIDEST)));
        int viewHeight = Math.Max(1, Math.Min(height, (int)MathF.Round(width / NARROWEST)));
        return SKRectI.Create((width - viewWidth) / 2, (height - viewHeight) / 2, viewWidth, viewHeight);
    }
}
