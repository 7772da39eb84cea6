using Engine.Drawing;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>A number that floats over a unit; critical ones burst out of a star.</summary>
public sealed class FloatingText : Graphic
{
    /// <summary>Height of a line with its outline, in font sizes.</summary>
    private const float LINE = 1.15f;

    // How the star grows with the text; long ones reach into its points.
    private const float STAR_WIDTH = 0.4f;
    private const float STAR_LETTERS = 4.2f;
    private const float STAR_HEIGHT = 0.3f;

    private static readonly Picture star = Pictures.Get("effects/numbers#critical");

    public string Text { get; set; } = "";
    public PictureFont Font { get; set; }
    public bool HasStar { get; set; }

    protected override bool Draws => Text.Length > 0 && Color.A > 0;

    /// <summary>Half the width and half the height that a text fills at full size.</summary>
    public static Vector2 GetRoom(PictureFont font, string text, bool hasStar)
    {
        var letters = new Vector2(font.Measure(text) / 2f, font.Size * LINE / 2f);
        return hasStar ? Vector2.Max(letters, GetStretch(font, text) * star.Width / 2f) : letters;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        alpha *= Color.A;
        if (HasStar)
        {
            int state = canvas.Save();
            Vector2 stretch = GetStretch(Font, Text);
            canvas.Scale(stretch.X, stretch.Y);
            star.Draw(canvas, SKColors.White, alpha);
            canvas.RestoreToCount(state);
        }
        Font.Draw(canvas, Text, Color, alpha);
    }

    private static Vector2 GetStretch(PictureFont font, string text)
    {
        float width = MathF.Max(1f, font.Measure(text) / font.Size / STAR_LETTERS + STAR_WIDTH);
        return new Vector2(width, 1f + (width - 1f) * STAR_HEIGHT);
    }
}
