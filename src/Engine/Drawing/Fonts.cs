using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Roboto, and the system's fonts for the letters that it lacks.</summary>
public static class Fonts
{
    /// <summary>A letter in the font that has it. Its advance is counted in font sizes.</summary>
    internal readonly record struct Letter(SKTypeface Face, ushort Glyph, float Advance);

    // Roboto's own measures, in font sizes; all lines use them, whatever fonts they mix.
    internal const float ASCENT = 0.927f;
    internal const float DESCENT = 0.244f;

    private const float MEASURE_SIZE = 256f;

    private static readonly SKTypeface[] faces = [Load("Medium"), Load("Bold"), Load("Black")];
    private static readonly Dictionary<int, Letter> letters = [];
    private static string language = "en";

    /// <summary>The language of the texts, such as "ja": Chinese, Japanese and Korean draw the same signs apart.</summary>
    public static string Language
    {
        get => language;
        set
        {
            if (language == value)
                return;
            language = value;
            letters.Clear();
        }
    }

    /// <summary>Whether this system has a font for every letter of the text.</summary>
    public static bool CanWrite(string text)
    {
        foreach (Rune letter in text.EnumerateRunes())
        {
            if (Find(FontWeight.Medium, letter.Value).Glyph == 0)
                return false;
        }
        return true;
    }

    internal static Letter Find(FontWeight weight, int rune)
    {
        ref Letter letter = ref CollectionsMarshal.GetValueRefOrAddDefault(letters, rune * 4 + (int)weight, out bool known);
        if (!known)
            letter = Look(weight, rune);
        return letter;
    }

    internal static SKFont Make(SKTypeface face, float size, FontWeight weight) => new(face, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
        Embolden = weight != FontWeight.Medium && face.FontWeight < (int)SKFontStyleWeight.SemiBold,
    };

    private static Letter Look(FontWeight weight, int rune)
    {
        if (Measure(faces[(int)weight], weight, rune) is { Glyph: > 0 } letter)
            return letter;
        SKFontStyleWeight style = weight == FontWeight.Medium ? SKFontStyleWeight.Medium : SKFontStyleWeight.Black;
        SKTypeface other = SKFontManager.Default.MatchCharacter(null, style, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright, [language], rune);
        return Measure(other ?? faces[(int)weight], weight, rune);
    }

    private static Letter Measure(SKTypeface face, FontWeight weight, int rune)
    {
        using SKFont font = Make(face, MEASURE_SIZE, weight);
        ushort glyph = font.GetGlyph(rune);
        Span<float> width = stackalloc float[1];
        font.GetGlyphWidths([glyph], width, []);
        return new Letter(face, glyph, width[0] / MEASURE_SIZE);
    }

    private static SKTypeface Load(string weight)
    {
        using Stream file = typeof(Fonts).Assembly.GetManifestResourceStream($"Roboto-{weight}.ttf")!;
        return SKTypeface.FromStream(file);
    }
}
