/*
 * Builds texts for labels: it wraps strings in colour and size tags and turns numbers into rounded
 * strings. The short methods put a prepared opening tag before the text and END after it; the tags
 * are literals or come from the colours in DC through Tag and ColorToHex. They are made once, when
 * the class is initialised, so a later change to a colour in DC does not reach them. The number
 * helpers compute a * b + c, round the result and leave its final form to GameMath.
 */
using System.Globalization;
using Engine.Drawing;

namespace Core;

/// <summary>Colours parts of a text by their meaning, in the markup that text labels understand.</summary>
public static class Wuxe
{
    /// <summary>
    /// Closes the innermost open colour, so coloured texts can be nested: after it the enclosing
    /// colour goes on.
    /// </summary>
    private const string END = "</color>";

    public static readonly string colorHexWhite = "<color=#FFFFFFFF>";
    public static readonly string colorHexGreen = "<color=#E0FB18FF>";
    public static readonly string colorHexAmount = Tag(DC.amount);
    public static readonly string colorHexTime = Tag(DC.time);
    public static readonly string colorHexLevel = Tag(DC.level);
    public static readonly string colorHexMerchant = Tag(DC.merchant);
    public static readonly string colorHexRuneBold = Tag(DC.runeBold);
    public static readonly string colorHexRuneInc = Tag(DC.runeInc);
    public static readonly string colorHexArtifactUpgrade = Tag(DC.artifactUpgrade);
    public static readonly string colorHexToken = "<color=#B2D618FF>";
    public static readonly string colorHexScrap = "<color=#FFC104FF>";
    public static readonly string colorHexGem = "<color=#2FE5E3FF>";
    public static readonly string colorHexGenericDarkBrown = "<color=#554129FF>";
    public static readonly string colorHexCharmDescriptionUpgrade = "<color=#6C7E00FF>";
    public static readonly string colorHexCharmDescriptionStat = "<color=#3A2D1DFF>";
    public static readonly string colorHexCharmActivationUpgrade = "<color=#ABE229FF>";
    public static readonly string colorRestBonus = "<color=#6c7e00FF>";
    /// <summary>
    /// Has the same value as colorRestBonus, so capped and uncapped bonuses look alike until one of
    /// the two is changed.
    /// </summary>
    public static readonly string colorRestBonusCapped = "<color=#6c7e00FF>";

    public static string cas(string s) => colorHexWhite + s + END;
    public static string csw(string s) => colorHexWhite + s + END;
    public static string csg(string s) => colorHexGreen + s + END;
    public static string csa(string s) => colorHexAmount + s + END;
    public static string cst(string s) => colorHexTime + s + END;
    public static string csl(string s) => colorHexLevel + s + END;
    public static string csm(string s) => colorHexMerchant + s + END;
    public static string csr(string s) => colorHexRuneBold + s + END;
    public static string csri(string s) => colorHexRuneInc + s + END;
    public static string csart(string s) => colorHexArtifactUpgrade + s + END;
    public static string csToken(string s) => colorHexToken + s + END;
    public static string csScrap(string s) => colorHexScrap + s + END;
    public static string csGem(string s) => colorHexGem + s + END;
    public static string csdb(string s) => colorHexGenericDarkBrown + s + END;
    public static string cdu(string s) => colorHexCharmDescriptionUpgrade + s + END;
    public static string cds(string s) => colorHexCharmDescriptionStat + s + END;
    public static string cau(string s) => colorHexCharmActivationUpgrade + s + END;
    public static string cdRest(string s) => colorRestBonus + s + END;
    public static string cdRestCapped(string s) => colorRestBonusCapped + s + END;

    public static string cs(string s, Color color) => Tag(color) + s + END;
    /// <summary>
    /// Expects the hex digits without the number sign, which is added here. They go into the tag
    /// unchecked, unlike those that ColorToHex makes from a Color.
    /// </summary>
    public static string cs(string s, string hexCode) => "<color=#" + hexCode + ">" + s + END;

    /// <summary>The green of runes and trinkets is too pale for small letters on cream.</summary>
    public static string OnCream(string desc) => desc.Replace(colorHexRuneBold, "<color=#566300FF>");

    public static string Tag(Color color) => "<color=#" + ColorToHex(color) + ">";

    /// <summary>Red, green, blue and alpha, each rounded to a byte.</summary>
    public static string ColorToHex(Color color) =>
        $"{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}{ToByte(color.A):X2}";

    /// <summary>
    /// Clamping comes first, since a channel above 1 would leave the range of a byte: 1.2 gives 255
    /// here and not 306. A channel of 0.5 gives 127.5, which rounds to the even 128 and is written
    /// as 80.
    /// </summary>
    private static byte ToByte(float channel) => (byte)MathF.Round(GameMath.Clamp(channel, 0f, 1f) * 255f);

    /// <summary>
    /// The number is written the same way in every language, because the label's markup has to read
    /// it.
    /// </summary>
    public static string SizeText(string s, int size) =>
        "<size=" + size.ToString(CultureInfo.InvariantCulture) + ">" + s + "</size>";

    /// <summary>
    /// Multiplies before it adds: 3, 0.5 and 1 give 2.5.
    /// </summary>
    public static float LinearEquationFloat(float a, float b, float c) => a * b + c;
    public static double LinearEquationDouble(double a, double b, double c) => a * b + c;
    public static int LinearEquationInteger(int a, int b, int c) => a * b + c;

    /// <summary>Keeps as many decimals as <paramref name="roundAmount"/> has zeros, halves to even.</summary>
    public static float RoundNumber(float number, float roundAmount) => (int)MathF.Round(number * roundAmount) / roundAmount;
    /// <summary>
    /// Does not pass through an int as the float version does, so the scaled number may exceed the
    /// int range. With a roundAmount of 10, 1.25 becomes 12.5, then 12, then 1.2. The roundAmount
    /// must not be zero, as it is also the divisor.
    /// </summary>
    public static double RoundNumber(double number, double roundAmount) => Math.Round(number * roundAmount) / roundAmount;

    public static string GetRoundedFloatString(float number, float roundAmount) =>
        GameMath.GetDetailedNumberString(RoundNumber(number, roundAmount));

    public static string GetRoundedDoubleString(double number, double roundAmount) =>
        GameMath.GetDetailedNumberString(RoundNumber(number, roundAmount));

    public static string LinearEquationFloatToRoundedString(float a, float b, float c, float roundness) =>
        GetRoundedFloatString(LinearEquationFloat(a, b, c), roundness);

    /// <summary>
    /// The float roundness is widened to a double; whole powers of ten such as 10 or 100 pass
    /// through exactly.
    /// </summary>
    public static string LinearEquationDoubleToRoundedString(double a, double b, double c, float roundness) =>
        GetRoundedDoubleString(LinearEquationDouble(a, b, c), roundness);

    /// <summary>A skill's cooldown on a line of its own, with what levels take off it.</summary>
    public static string GetCooldownText(float cd, float cd_dec)
    {
        // Only a positive cd_dec adds the bracket. It has the level colour and ends up inside the
        // time colour of the next line, so two closing tags follow each other at the end.
        string suffix = cd_dec > 0f ? csl(" (-" + GameMath.GetTimeInSecondsString(cd_dec) + ")") : "";
        return "\n" + LM.Get("SKILL_COOLDOWN", cst(GameMath.GetTimeInSecondsString(cd) + suffix));
    }
}
