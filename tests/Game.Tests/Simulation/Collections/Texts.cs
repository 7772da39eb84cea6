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

    /// <summary>No text is missing anywhere, none has a gap that nobody fills, and none shows a gain as a loss: "-24% (+8%)".</summary>
    public static void AssertInEveryLanguage(Func<IEnumerable<string>> getTexts)
    {
        var faults = new List<string>();
        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            faults.AddRange(getTexts().Select(Plain).Where(text => Fault().IsMatch(text)).Select(text => $"assets/texts, {language}: \"{text}\" is missing, has a gap or a wrong sign"));
        }

        LM.SelectLanguage(Language.EN);
        Faults.None(faults);
    }

    [GeneratedRegex(@"#[A-Z_]{4}|[{}]|^$|-%?[\d.]+\D{0,3}\(\+")]
    private static partial Regex Fault();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
