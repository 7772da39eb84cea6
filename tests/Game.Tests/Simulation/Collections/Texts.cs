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
        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            Assert.All(getTexts(), text => Assert.DoesNotMatch(@"#[A-Z_]{4}|[{}]|^$", Plain(text)));
        }

        LM.SelectLanguage(Language.EN);
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
