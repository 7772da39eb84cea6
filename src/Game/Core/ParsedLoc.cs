using Newtonsoft.Json;

namespace Core;

/// <summary>All texts of the game: one column a language, one row a key.</summary>
public class ParsedLoc
{
    public List<string> languages = [];
    public List<string> keys = [];
    public List<LocValues> locValues = [];

    /// <summary>Reads a folder with one file a language, named after its locale code: a JSON object from key to text.</summary>
    public static ParsedLoc Load(string folder)
    {
        var loc = new ParsedLoc();
        foreach (Language language in LM.availableLanguages)
        {
            string code = LM.GetLanguageID(language);
            Dictionary<string, string> texts = Read(Path.Combine(folder, code + ".json"));
            if (loc.languages.Count == 0)
                loc.keys.AddRange(texts.Keys);
            loc.languages.Add(code);
            loc.locValues.Add(new LocValues { values = loc.keys.ConvertAll(key => texts.GetValueOrDefault(key, "#" + key)) });
        }

        return loc;
    }

    private static Dictionary<string, string> Read(string file)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(file))
                ?? throw new InvalidDataException(file + " holds no texts.");
        }
        catch (JsonException problem)
        {
            throw new InvalidDataException($"{file}: {problem.Message}", problem);
        }
    }

    public void Clear()
    {
        languages.Clear();
        keys.Clear();
        locValues.Clear();
    }
}
