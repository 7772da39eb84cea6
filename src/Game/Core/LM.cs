using System.Globalization;
using Engine.Drawing;
using Engine.Host;

namespace Core;

/// <summary>The texts of the game by key, in the language that the player reads.</summary>
public static class LM
{
    public static Dictionary<string, Dictionary<string, string>> data = [];
    public static Dictionary<string, string> current = [];
    public static Language currentLanguage;

    /// <summary>What the player reads on machines with more letters; the save keeps it for them.</summary>
    public static Language? languageElsewhere;

    /// <summary>Only for upper and lower case; numbers are written the same way in every language.</summary>
    public static CultureInfo culture = CultureInfo.InvariantCulture;

    /// <summary>In the order in which the options screen cycles through them.</summary>
    public static List<Language> availableLanguages =
    [
        Language.EN, Language.TR, Language.ES, Language.IT, Language.FR, Language.DE,
        Language.PT, Language.RU, Language.ZH, Language.JP, Language.KR,
    ];

    /// <summary>The languages whose texts may be shrunk to fit.</summary>
    public static List<Language> resizableLanguages =
        [Language.EN, Language.TR, Language.ES, Language.IT, Language.FR, Language.DE, Language.PT, Language.RU];

    /// <summary>Tells the screens to read their texts again.</summary>
    public static bool uiShouldInitStrings;

    public static void Initialize(ParsedLoc parsedLoc)
    {
        data = [];
        for (int i = 0; i < parsedLoc.languages.Count; i++)
        {
            var table = new Dictionary<string, string>(parsedLoc.keys.Count);
            for (int k = 0; k < parsedLoc.keys.Count; k++)
            {
                if (!table.TryAdd(parsedLoc.keys[k], parsedLoc.locValues[i].values[k]))
                    Log.Message(parsedLoc.keys[k] + " is already contained.");
            }

            data.Add(parsedLoc.languages[i], table);
        }

        Language system = GetSystemLanguageId();
        SelectLanguage(CanWrite(system) ? system : Language.EN);
    }

    /// <summary>Whether the system has a font for the letters that only this language uses.</summary>
    public static bool CanWrite(Language language) => language switch
    {
        Language.JP => Fonts.CanWrite("かな"),
        Language.KR => Fonts.CanWrite("한글"),
        Language.ZH => Fonts.CanWrite("们这"),
        _ => true,
    };

    public static string Get(string id) => current.TryGetValue(id, out string? text) ? text : "#" + id;

    public static bool Has(string id) => current.ContainsKey(id);

    public static string Get(string id, object format) => string.Format(CultureInfo.InvariantCulture, Get(id), format);

    public static string GetFromEN(string id) =>
        data.TryGetValue(LanguageID.EN, out Dictionary<string, string>? table) && table.TryGetValue(id, out string? text) ? text : "#" + id;

    public static void SelectLanguage(Language language)
    {
        if (!availableLanguages.Contains(language))
            language = Language.EN;
        string code = GetLanguageID(language);
        current = data.GetValueOrDefault(code, []);
        currentLanguage = language;
        languageElsewhere = null;
        culture = CultureInfo.GetCultureInfo(code.Replace('_', '-'));
        uiShouldInitStrings = true;
    }

    public static Language GetNextLanguage()
    {
        int i = availableLanguages.IndexOf(currentLanguage);
        return i < 0 ? Language.EN : availableLanguages[(i + 1) % availableLanguages.Count];
    }

    public static Language GetSystemLanguageId() => Device.Language switch
    {
        "fr" => Language.FR,
        "de" => Language.DE,
        "it" => Language.IT,
        "ja" => Language.JP,
        "ko" => Language.KR,
        "zh" => Language.ZH,
        "pt" => Language.PT,
        "ru" => Language.RU,
        "es" => Language.ES,
        "tr" => Language.TR,
        _ => Language.EN,
    };

    public static string GetLanguageID(Language language) => language switch
    {
        Language.EN => LanguageID.EN,
        Language.TR => LanguageID.TR,
        Language.ES => LanguageID.ES,
        Language.IT => LanguageID.IT,
        Language.FR => LanguageID.FR,
        Language.DE => LanguageID.DE,
        Language.PT => LanguageID.PT,
        Language.RU => LanguageID.RU,
        Language.ZH => LanguageID.ZH,
        Language.JP => LanguageID.JP,
        Language.KR => LanguageID.KR,
        _ => throw new NotImplementedException(language.ToString()),
    };

    public static bool CanResize() => resizableLanguages.Contains(currentLanguage);
}
