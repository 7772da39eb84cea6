using System.Text.Json;
using System.Xml;

namespace Baker;

/// <summary>Reads what people write by hand. Whatever is wrong with it is told with its name.</summary>
internal static class SourceText
{
    private static readonly JsonDocumentOptions lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public static JsonDocument ReadJson(string file) => Read(file, () => JsonDocument.Parse(File.ReadAllText(file), lenient));

    public static T Read<T>(string name, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception problem) when (problem is InvalidDataException or JsonException or XmlException or FormatException
            or KeyNotFoundException or InvalidOperationException or IndexOutOfRangeException or ArgumentException)
        {
            throw new InvalidDataException($"{name}: {problem.Message}", problem);
        }
    }
}
