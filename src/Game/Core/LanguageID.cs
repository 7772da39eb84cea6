namespace Core;

/// <summary>The locale codes that name the languages in the text table.</summary>
public static class LanguageID
{
    public const string EN = "en_US";
    public const string TR = "tr_TR";
    public const string DE = "de_DE";
    public const string FR = "fr_FR";
    public const string ES = "es_ES";
    public const string IT = "it_IT";
    public const string PT = "pt_BR";
    public const string RU = "ru_RU";
    public const string ZH = "zh_CN";
    public const string JP = "ja_JP";
    public const string KR = "ko_KR";
}
