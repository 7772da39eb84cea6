using Engine.Drawing;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>A trough that fills from the left in the bar's colour. Set its size; the height decides its form.</summary>
public class Bar : Graphic
{
    private Picture? trough;
    private Picture? part;
    private Picture? full;
    private Color painted;

    public Bar(Color color) => Color = color;

    /// <summary>How full it is, from 0 to 1.</summary>
    public float Value
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    }

    /// <summary>Off for a bar that lies on another.</summary>
    public bool HasTrough { get; init; } = true;

    protected override bool Draws => true;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        SKRect frame = Frame;
        if (trough == null || trough.Height != frame.Height || painted != Color)
        {
            trough = Drawn.Trough(frame.Height);
            part = full = null;
            painted = Color;
        }
        if (HasTrough)
            trough.Draw(canvas, frame, SKColors.White, alpha);
        if (Value <= 0)
            return;
        // A little of it always shows, and the last bit rounds off with the trough.
        float end = frame.Width - frame.Height * 0.3f;
        float width = MathF.Max(frame.Height * 0.9f, frame.Width * Value);
        Picture picture = width > end
            ? full ??= Drawn.BarFill(Color, frame.Height, full: true)
            : part ??= Drawn.BarFill(Color, frame.Height, full: false);
        picture.Draw(canvas, frame with { Right = frame.Left + width }, SKColors.White, alpha);
    }
}
