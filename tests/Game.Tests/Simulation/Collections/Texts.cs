using System.Text.RegularExpressions;

namespace Tests;

internal static partial class Texts
{
    public static void Load()
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        GameMath.InitStrings();
        LM.SelectLanguage(Language.EN);
    }

    /// <summary>Without its colours.</summary>
    public static string Plain(string text) => Tag().Replace(text, "").Replace('\u00a0', ' ');

    /// <summary>No text is missing anywhere, and none has a gap that nobody fills.</summary>
    public static void AssertInEveryLanguage(Func<IEnumerable<string>> getTexts)
    {
        var faults = new List<string>();
        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            faults.AddRange(getTexts().Select(Plain).Where(text => Fault().IsMatch(text)).Select(text => $"assets/texts, {language}: \"{text}\" is missing or has a gap"));
        }

        LM.SelectLanguage(Language.EN);
        Faults.None(faults);
    }

    [GeneratedRegex("#[A-Z_]{4}|[{}]|^$")]
    private static partial Regex Fault();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
