using System.Globalization;
using System.Text;

namespace Engine.Drawing;

/// <summary>
/// Reads a text with its tags, which may be nested: &lt;color=#RRGGBBAA&gt;, &lt;color=red&gt;, &lt;size=30&gt;.
/// Anything else in angle brackets is text.
/// </summary>
internal static class RichText
{
    /// <summary>One letter. Its size is a share of the text's own.</summary>
    internal struct Sign
    {
        public int Rune;
        public Fonts.Letter Letter;
        public float Size;
        public Color? Color;
        public float Advance;
    }

    public static void Read(string text, FontWeight weight, float fontSize, List<Sign> signs)
    {
        var style = new Sign { Size = 1 };
        Stack<Sign>? outer = null;
        signs.Clear();
        int unitEnd = 0;
        for (int i = 0; i < text.Length;)
        {
            if (text[i] == '<' && text.IndexOf('>', i) is var end and > 0 && ReadTag(text.AsSpan(i + 1, end - i - 1), fontSize, ref style, ref outer))
            {
                i = end + 1;
                continue;
            }
            if (i >= unitEnd)
                unitEnd = i + NumberUnit.GetLength(text, i);
            Sign sign = style;
            if (i < unitEnd)
                sign.Size *= NumberUnit.SIZE;
            Rune.DecodeFromUtf16(text.AsSpan(i), out Rune rune, out int length);
            i += length;
            if (rune.Value == '\r')
                continue;
            sign.Rune = rune.Value;
            if (rune.Value != '\n')
            {
                sign.Letter = Fonts.Find(weight, rune.Value == 0xA0 ? ' ' : rune.Value);
                sign.Advance = sign.Letter.Advance * sign.Size;
            }
            signs.Add(sign);
        }
    }

    private static bool ReadTag(ReadOnlySpan<char> tag, float fontSize, ref Sign style, ref Stack<Sign>? outer)
    {
        if (tag is "/color" or "/size")
        {
            if (outer is { Count: > 0 })
                style = outer.Pop();
            return true;
        }
        Sign inner = style;
        if (tag.StartsWith("color=") && ReadColor(tag[6..]) is { } color)
            inner.Color = color;
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..], CultureInfo.InvariantCulture, out float size))
            inner.Size = size / fontSize;
        else
            return false;
        (outer ??= []).Push(style);
        style = inner;
        return true;
    }

    private static Color? ReadColor(ReadOnlySpan<char> text)
    {
        if (text.Length is 7 or 9 && text[0] == '#' && uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
            return Color.FromHex(text.ToString());
        var named = System.Drawing.Color.FromName(text.ToString());
        return named.IsKnownColor ? Color.FromBytes(named.R, named.G, named.B) : null;
    }
}
