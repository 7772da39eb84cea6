/*
 * Draws short centred texts from two pictures for each letter, a white fill and an outline in its
 * own colour. Both are made when a character is first asked for and then shared by all texts of
 * this font. Draw measures the text, then places all outlines before all fills, so that no outline
 * covers the letter beside it. Measure and DrawRun step through the text with the same scales,
 * which keeps the centring right.
 */
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Outlined letters kept as pixels, for short texts that grow, turn and fade: each letter is drawn once and then only
/// placed. The fill takes any colour, the outline keeps its own.
/// </summary>
public sealed class PictureFont(FontWeight weight, float size, Color outline)
{
    private const float OUTLINE_WIDTH = 0.22f;
    private const float DROP = 0.07f;
    private const float TALLEST = 1.3f;

    private readonly Dictionary<char, Letter> letters = [];

    /// <summary>
    /// Advance is in canvas units here, while that of Fonts.Letter is in font sizes.
    /// </summary>
    private readonly record struct Letter(Picture Fill, Picture Edge, float Advance);

    public float Size => size;

    /// <summary>The text's width in canvas units.</summary>
    public float Measure(string text)
    {
        float width = 0;
        for (int i = 0, unitEnd = 0; i < text.Length; i++)
            width += Find(text[i]).Advance * GetScale(text, i, ref unitEnd);
        return width;
    }

    /// <summary>Draws it around the canvas's origin.</summary>
    public void Draw(SKCanvas canvas, string text, Color color, float alpha)
    {
        if (alpha <= 0.002f)
            return;
        float width = Measure(text);
        int state = canvas.Save();
        if (alpha < 1)
        {
            // As one picture, or the outline would show through the letters.
            Tint.Layer.Color = SKColors.White.WithAlpha((byte)(alpha * 255 + 0.5f));
            canvas.SaveLayer(new SKRect(width / -2 - size, -size, width / 2 + size, size), Tint.Layer);
        }
        // The baseline goes 0.36 sizes below the origin, which puts capitals about midway on it.
        canvas.Translate(width / -2, size * 0.36f);
        SKMatrix start = canvas.TotalMatrix;
        DrawRun(canvas, start, text, edges: true, null);
        // Multiplying the white fill by the tint gives the colour. Its own alpha is dropped: only
        // the alpha argument fades the text.
        DrawRun(canvas, start, text, edges: false, Tint.Paint(color.WithAlpha(1).ToSkia(), 1));
        canvas.RestoreToCount(state);
    }

    private void DrawRun(SKCanvas canvas, in SKMatrix start, string text, bool edges, SKPaint? paint)
    {
        float x = 0;
        for (int i = 0, unitEnd = 0; i < text.Length; i++)
        {
            Letter letter = Find(text[i]);
            float scale = GetScale(text, i, ref unitEnd);
            // Each matrix is built from the start, not from the last letter, so scales don't add
            // up. Scaling happens around the baseline, where small unit letters therefore stand
            // too.
            canvas.SetMatrix(start.PreConcat(SKMatrix.CreateScaleTranslation(scale, scale, x, 0)));
            // One size of pixels serves all: these texts never stand still long enough to show it.
            (edges ? letter.Edge : letter.Fill).DrawAt(canvas, Pictures.PixelsPerUnit, paint);
            x += letter.Advance * scale;
        }
    }

    private static float GetScale(string text, int i, ref int unitEnd)
    {
        // Needs rising indexes and a unitEnd that starts at 0. In 212OOO the unit is found at
        // index 3 and unitEnd becomes 6, so the next two letters shrink without being looked up
        // again.
        if (i >= unitEnd)
            unitEnd = i + NumberUnit.GetLength(text, i);
        return i < unitEnd ? NumberUnit.SIZE : 1f;
    }

    private Letter Find(char sign)
    {
        if (!letters.TryGetValue(sign, out Letter letter))
            letters[sign] = letter = Make(sign);
        return letter;
    }

    private Letter Make(char sign)
    {
        Fonts.Letter found = Fonts.Find(weight, sign);
        float advance = found.Advance * size;
        // At size 100 this leaves 29 units: the stroke reaches 11 beyond the form and the drop
        // adds 7 below.
        float room = size * (OUTLINE_WIDTH + DROP);
        var bounds = new SKRect(-room, size * -TALLEST, advance + room, size * 0.4f + room);
        // Picture runs this only once it needs the vectors, so font and path are made and disposed
        // inside. A sign without a path, such as a space, records nothing but still advances.
        Picture Paint(string part, Action<SKCanvas, SKPath> draw) => new($"{part} {sign}", bounds, bounds, SKRect.Empty, isMissing: false, () =>
        {
            using SKFont font = Fonts.Make(found.Face, size, weight);
            using SKPath form = font.GetGlyphPath(found.Glyph) ?? new SKPath();
            using var recorder = new SKPictureRecorder();
            draw(recorder.BeginRecording(bounds), form);
            return recorder.EndRecording();
        });
        return new Letter(
            Paint("letter", static (canvas, form) =>
            {
                using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
                canvas.DrawPath(form, paint);
            }),
            Paint("edge of", (canvas, form) =>
            {
                using var paint = new SKPaint
                {
                    Color = outline.ToSkia(),
                    IsAntialias = true,
                    Style = SKPaintStyle.StrokeAndFill,
                    StrokeWidth = size * OUTLINE_WIDTH,
                    StrokeJoin = SKStrokeJoin.Round,
                };
                canvas.DrawPath(form, paint);
                // The second copy, slightly lower, makes the outline heavier at the bottom.
                canvas.Translate(0, size * DROP);
                canvas.DrawPath(form, paint);
            }),
            advance);
    }
}
