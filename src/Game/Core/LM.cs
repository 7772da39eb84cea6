namespace Core;

/// <summary>The texts of the current language, by key.</summary>
public static class LM
{
    public static Dictionary<string, Dictionary<string, string>> data = [];
    public static Dictionary<string, string> current = [];
    public static Language currentLanguage;
    public static System.Globalization.CultureInfo culture = System.Globalization.CultureInfo.InvariantCulture;
    public static List<Language> availableLanguages = [];
    public static List<Language> resizableLanguages = [];
    public static bool uiShouldInitStrings;
    public static void Initialize(ParsedLoc parsedLoc) => throw new NotImplementedException();
    public static string Get(string id) => current.TryGetValue(id, out string? text) ? text : "#" + id;
    public static string Get(string id, object format) => throw new NotImplementedException();
    public static string GetFromEN(string id) => throw new NotImplementedException();
    public static void SelectLanguage(Language language) => throw new NotImplementedException();
    public static Language GetNextLanguage() => throw new NotImplementedException();
    public static Language GetSystemLanguageId() => throw new NotImplementedException();
    public static string GetLanguageID(Language language) => throw new NotImplementedException();
    public static bool CanResize() => resizableLanguages.Contains(currentLanguage);
}
