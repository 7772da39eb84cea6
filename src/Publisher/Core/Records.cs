namespace com.Qyx.Wexa;

/// <summary>Reads what servers send. What they leave out or empty keeps its standard value, and dates stay texts.</summary>
public static class Records
{
    private static readonly JsonSerializerSettings settings = new() { NullValueHandling = NullValueHandling.Ignore, DateParseHandling = DateParseHandling.None };

    /// <summary>None when the text says "null"; a text that cannot be read raises a <see cref="JsonException"/>.</summary>
    public static T? Read<T>(string text) where T : class => JsonConvert.DeserializeObject<T>(text, settings);
}
