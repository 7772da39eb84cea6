using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A text broken into lines and ready to draw as often as wanted. It never changes; make a new one for a new text.
/// Used on the drawing thread only.
/// </summary>
public sealed class TextLayout
{
    private readonly record struct Piece(SKTextBlob Letters, Color? Color);
    private readonly record struct Line(int From, int To, float Width, float Height);

    /// <summary>A paragraph's last line below this share of the longest is joined by some of the text before it.</summary>
    private const float SHORT_END = 0.4f;

    private static readonly List<RichText.Sign> signs = [];
    private static readonly List<Line> lines = [];
    private static readonly List<ushort> glyphs = [];
    private static readonly List<SKPoint> places = [];
    private static readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    private static readonly SKPaint layer = new();

    // A word was longer than the line.
    private static bool cutsWord;

    private readonly List<Piece> pieces = [];
    private SKRect bounds;

    private TextLayout() { }

    /// <summary>The size of the text as it stands; its upper left corner is 0,0.</summary>
    public Vector2 Size { get; private init; }

    /// <summary>The font size that was chosen.</summary>
    public float FontSize { get; private init; }

    public static TextLayout Make(string text, in TextShape shape)
    {
        RichText.Read(text, shape.Weight, shape.FontSize, signs);
        float fontSize = FitSize(shape);
        Vector2 size = Break(fontSize, shape);
        if (!cutsWord && HasShortEnd(size.X))
            size = Even(fontSize, shape, size.X);
        var layout = new TextLayout { Size = size, FontSize = fontSize };
        float room = shape.Width > 0 ? shape.Width : size.X;
        float top = 0f;
        foreach (Line line in lines)
        {
            float baseline = top + line.Height * (Fonts.ASCENT / (Fonts.ASCENT + Fonts.DESCENT));
            float left = (room - line.Width) * shape.Align;
            layout.AddLine(line, left, baseline, fontSize, shape.Weight);
            layout.bounds = SKRect.Union(layout.bounds, new SKRect(left, top, left + line.Width, top + line.Height));
            top += line.Height * shape.LineSpacing;
        }
        return layout;
    }

    /// <summary>The size that the text would have, without making it.</summary>
    public static Vector2 Measure(string text, in TextShape shape)
    {
        RichText.Read(text, shape.Weight, shape.FontSize, signs);
        return Break(FitSize(shape), shape);
    }

    /// <summary>Draws it with the upper left corner of its room at a point, y down. The text's own opacity is that of the whole.</summary>
    public void Draw(SKCanvas canvas, float x, float y, in TextColors colors, float alpha = 1)
    {
        alpha *= colors.Text.A;
        if (alpha <= 0.002f)
            return;
        bool outlined = colors.OutlineWidth > 0 && (colors.Outline.A > 0 || colors.Shadow.A > 0);
        if (outlined)
        {
            // A fading text fades as one picture, or its outline would show through the letters.
            int state = alpha < 1 ? canvas.SaveLayer(Reach(x, y, colors), Fade(alpha)) : 0;
            paint.StrokeWidth = colors.OutlineWidth;
            paint.Style = SKPaintStyle.StrokeAndFill;
            DrawPieces(canvas, x, y + colors.ShadowDrop, colors.Shadow, 1, ownColors: false);
            DrawPieces(canvas, x, y, colors.Outline, 1, ownColors: false);
            paint.Style = SKPaintStyle.Fill;
            DrawPieces(canvas, x, y, colors.Text, 1, ownColors: true);
            if (alpha < 1)
                canvas.RestoreToCount(state);
            return;
        }
        paint.Style = SKPaintStyle.Fill;
        DrawPieces(canvas, x, y, colors.Text, alpha, ownColors: true);
    }

    private void DrawPieces(SKCanvas canvas, float x, float y, Color color, float alpha, bool ownColors)
    {
        if (color.A <= 0)
            return;
        foreach (Piece piece in pieces)
        {
            Color shown = ownColors ? piece.Color ?? color with { A = 1 } : color with { A = color.A * (piece.Color?.A ?? 1) };
            if (shown.A <= 0)
                continue;
            paint.Color = (shown with { A = shown.A * alpha }).ToSkia();
            canvas.DrawText(piece.Letters, x, y, paint);
        }
    }

    private SKRect Reach(float x, float y, in TextColors colors)
    {
        float room = colors.OutlineWidth + FontSize * 0.3f;
        return new SKRect(x + bounds.Left - room, y + bounds.Top - room, x + bounds.Right + room, y + bounds.Bottom + room + colors.ShadowDrop);
    }

    private static SKPaint Fade(float alpha)
    {
        layer.Color = SKColors.White.WithAlpha((byte)(alpha * 255 + 0.5f));
        return layer;
    }

    // The largest whole size that fits, or the least one.
    private static float FitSize(in TextShape shape)
    {
        if (shape.MinFontSize >= shape.FontSize || Fits(shape.FontSize, shape))
            return shape.FontSize;
        (int fits, int tooLarge) = ((int)shape.MinFontSize, (int)MathF.Ceiling(shape.FontSize));
        while (tooLarge - fits > 1)
        {
            int middle = (fits + tooLarge) / 2;
            if (Fits(middle, shape))
                fits = middle;
            else
                tooLarge = middle;
        }
        return fits;
    }

    private static bool Fits(float fontSize, in TextShape shape)
    {
        Vector2 size = Break(fontSize, shape);
        return !cutsWord && (shape.Width <= 0 || size.X <= shape.Width + 0.01f) && (shape.Height <= 0 || size.Y <= shape.Height + 0.01f);
    }

    private static bool HasShortEnd(float widest)
    {
        for (int i = 1; i < lines.Count; i++)
        {
            Line line = lines[i];
            bool endsParagraph = signs[line.From - 1].Rune != '\n' && (line.To == signs.Count || signs[line.To].Rune == '\n');
            if (endsParagraph && line.Width < widest * SHORT_END)
                return true;
        }
        return false;
    }

    // No word stands alone below the others: the narrowest lines that are no more than before.
    private static Vector2 Even(float fontSize, in TextShape shape, float widest)
    {
        (int count, float least) = (lines.Count, 0f);
        while (widest - least > fontSize / 2)
        {
            float middle = (least + widest) / 2;
            Break(fontSize, shape with { Width = middle });
            if (lines.Count > count || cutsWord)
                least = middle;
            else
                widest = middle;
        }
        return Break(fontSize, shape with { Width = widest });
    }

    // Fills the lines and answers the size of the whole.
    private static Vector2 Break(float fontSize, in TextShape shape)
    {
        lines.Clear();
        cutsWord = false;
        float room = shape.Wraps && shape.Width > 0 ? (shape.Width + 0.01f) / fontSize : float.MaxValue;
        Vector2 size = Vector2.Zero;
        for (int from = 0, next; from <= signs.Count; from = next)
        {
            float width = 0, letters = 0, breakWidth = 0, height = 0;
            int to = from, breakAt = -1, breakNext = 0;
            for (; to < signs.Count && signs[to].Rune != '\n'; to++)
            {
                RichText.Sign sign = signs[to];
                if (sign.Rune == ' ')
                {
                    if (to + 1 == signs.Count || !IsDash(signs[to + 1].Rune))
                        (breakAt, breakNext, breakWidth) = (to, to + 1, letters);
                }
                else if (to > from && (MayBreakBefore(signs[to - 1].Rune, sign.Rune) || EndsFolder(signs[to - 1].Rune, sign.Rune)))
                    (breakAt, breakNext, breakWidth) = (to, to, letters);
                width += sign.Advance;
                if (sign.Rune == ' ')
                    continue;
                if (width > room && to > from)
                    break;
                letters = width;
            }
            next = to + 1;
            if (to < signs.Count && signs[to].Rune != '\n')
            {
                // Too long: back to the last place to break, or through the word if there is none.
                if (breakAt > from)
                    (to, next, letters) = (breakAt, breakNext, breakWidth);
                else
                    (next, cutsWord) = (to, true);
            }
            for (int i = from; i < to; i++)
                height = MathF.Max(height, signs[i].Size);
            height = (height == 0 ? 1 : height) * fontSize * (Fonts.ASCENT + Fonts.DESCENT);
            lines.Add(new Line(from, to, letters * fontSize, height));
            size = new Vector2(MathF.Max(size.X, letters * fontSize), size.Y + height * (lines.Count == 1 ? 1 : shape.LineSpacing));
        }
        return size;
    }

    // Signs of East Asian scripts need no space between them, but some must not begin a line, and a number keeps its unit.
    private static bool MayBreakBefore(int before, int rune) =>
        (IsEastAsian(before) || IsEastAsian(rune))
        && !char.IsAsciiLetterOrDigit((char)before)
        && !IsDash(rune)
        && !"、。，．・：；？！ー）」』】〉》”’…々ぁぃぅぇぉっゃゅょァィゥェォッャュョ儿,.!?)%".Contains((char)rune)
        && !"（「『【〈《“‘(".Contains((char)before);

    // The path of a file is one word, often longer than a line.
    private static bool EndsFolder(int before, int rune) => before is '/' or '\\' && char.IsLetter((char)rune);

    private static bool IsEastAsian(int rune) => rune is >= 0x3000 and < 0xA000 or >= 0xFF00 and < 0xFFF0;

    // It ends a line rather than begin the next.
    private static bool IsDash(int rune) => rune is '–' or '—' or '～';

    private void AddLine(in Line line, float x, float baseline, float fontSize, FontWeight weight)
    {
        using var builder = new SKTextBlobBuilder();
        for (int i = line.From, from = i; i < line.To; i++)
        {
            RichText.Sign sign = signs[i];
            glyphs.Add(sign.Letter.Glyph);
            places.Add(new SKPoint(x, baseline));
            x += sign.Advance * fontSize;
            bool last = i + 1 == line.To;
            bool recolored = last || signs[i + 1].Color != sign.Color;
            if (!recolored && signs[i + 1].Size == sign.Size && ReferenceEquals(signs[i + 1].Letter.Face, sign.Letter.Face))
                continue;
            using SKFont font = Fonts.Make(sign.Letter.Face, sign.Size * fontSize, weight);
            builder.AddPositionedRun(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(glyphs), font, System.Runtime.InteropServices.CollectionsMarshal.AsSpan(places));
            glyphs.Clear();
            places.Clear();
            if (recolored && builder.Build() is { } letters)
                pieces.Add(new Piece(letters, sign.Color));
        }
    }
}
