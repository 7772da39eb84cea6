using Engine.Drawing;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>A number that floats over a unit; critical ones burst out of a star.</summary>
public sealed class FloatingText : Graphic
{
    private const float STAR_ROOM = 0.62f;
    private const float STAR_LETTERS = 3.4f;

    private static readonly Picture star = Pictures.Get("effects/numbers#critical");

    public string Text { get; set; } = "";
    public PictureFont Font { get; set; }
    public bool HasStar { get; set; }

    protected override bool Draws => Text.Length > 0 && Color.A > 0;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        alpha *= Color.A;
        if (HasStar)
        {
            int state = canvas.Save();
            float stretch = MathF.Max(1f, Font.Measure(Text) / Font.Size / STAR_LETTERS + STAR_ROOM);
            canvas.Scale(stretch, 1f + (stretch - 1f) * 0.4f);
            star.Draw(canvas, SKColors.White, alpha);
            canvas.RestoreToCount(state);
        }
        Font.Draw(canvas, Text, Color, alpha);
    }
}
