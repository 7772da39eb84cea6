using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Baker;

/// <summary>One SVG file in one set of colours. Its outermost groups with an id are its pictures; without any, it is one picture.</summary>
internal sealed partial class Sheet
{
    /// <summary>Whose work lies in the cache. Raise the number when the code here records in another way.</summary>
    private static readonly string recorder = $"2 {typeof(SKSvg).Module.ModuleVersionId} {typeof(SKPicture).Module.ModuleVersionId}";

    private static readonly XNamespace svg = "http://www.w3.org/2000/svg";
    private static readonly XNamespace link = "http://www.w3.org/1999/xlink";

    private readonly string name;
    private readonly string suffix;
    private readonly string text;

    private readonly string? prefix;

    private Sheet(string name, string suffix, string text, string? prefix = null)
    {
        this.name = name;
        this.suffix = suffix;
        this.text = text;
        this.prefix = prefix;
    }

    public List<BakedPicture> Pictures { get; } = [];

    public string CacheKey { get; private set; } = "";

    /// <summary>
    /// All files in their own colours, figures once more for every recoloured skin ("heroes/ida#pan@4"),
    /// and those that ask for it once more in grey ("icons/rift-effects#Boss@grey").
    /// </summary>
    public static List<Sheet> FindAll(string art, string rigs)
    {
        var sheets = new List<Sheet>();
        var texts = new Dictionary<string, string>();
        var painters = new Dictionary<string, string>();
        foreach (string file in Directory.EnumerateFiles(art, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            string name = Path.ChangeExtension(Path.GetRelativePath(art, file), null).Replace('\\', '/');
            texts[name] = File.ReadAllText(file);
            sheets.Add(new Sheet(name, "", texts[name]));
            if (texts[name].Contains(" data-grey="))
                sheets.Add(new Sheet(name, "@grey", Colour().Replace(texts[name], c => Grey(c.Value))));
        }

        foreach (string file in Directory.EnumerateFiles(rigs, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            using JsonDocument rig = SourceText.ReadJson(file);
            if (Path.GetFileName(file) is "effects.json" or "interface.json")
            {
                foreach (JsonProperty effect in rig.RootElement.EnumerateObject().Where(e => e.Value.TryGetProperty("recoloured", out _)))
                {
                    JsonElement recoloured = effect.Value.GetProperty("recoloured");
                    foreach (JsonElement start in recoloured.ValueKind == JsonValueKind.Array ? recoloured.EnumerateArray().ToArray() : [recoloured])
                    {
                        string[] drawn = start.GetString()!.Split('#');
                        Recolour(effect.Value, (index, paint) => sheets.Add(new Sheet(drawn[0], $"@{effect.Name}.{index}", paint(texts[drawn[0]]), drawn[1])));
                    }
                }
            }
            else if (rig.RootElement.TryGetProperty("art", out JsonElement parts))
            {
                foreach (string name in parts.EnumerateArray().Select(p => p.GetString()!))
                {
                    string text = texts.GetValueOrDefault(name) ?? throw new InvalidDataException($"{file} names {name}.svg, which is not below {art}.");
                    Recolour(rig.RootElement, (index, paint) => sheets.Add(new Sheet(name, $"@{index}", paint(text))));
                    if (!painters.TryAdd(name, file))
                        throw new InvalidDataException($"{file} and {painters[name]} share {name}.svg: every figure needs drawings of its own.");
                }
            }
        }

        return sheets;
    }

    /// <summary>As light as the colour looks.</summary>
    private static string Grey(string colour)
    {
        int rgb = Convert.ToInt32(colour[1..], 16);
        int light = (int)MathF.Round((0.299f * (rgb >> 16)) + (0.587f * (rgb >> 8 & 255)) + (0.114f * (rgb & 255)));
        return $"#{light:X2}{light:X2}{light:X2}";
    }

    /// <summary>Calls back for every skin that has colours of its own.</summary>
    private static void Recolour(JsonElement rig, Action<int, Func<string, string>> add)
    {
        if (!rig.TryGetProperty("skins", out JsonElement skins) || skins.ValueKind != JsonValueKind.Array)
            return;
        int index = 0;
        foreach (JsonElement skin in skins.EnumerateArray())
        {
            if (skin.TryGetProperty("colours", out JsonElement colours) && colours.EnumerateObject().Any())
            {
                var map = colours.EnumerateObject().ToDictionary(c => c.Name, c => c.Value.GetString()!, StringComparer.OrdinalIgnoreCase);
                add(index, text => Colour().Replace(text, c => map.GetValueOrDefault(c.Value, c.Value)));
            }

            index++;
        }
    }

    /// <summary>Reads the pictures from the cache or records them; says whether it had to.</summary>
    public bool Bake(string cache)
    {
        CacheKey = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(recorder + name + prefix + text)))[..24];
        string file = Path.Combine(cache, CacheKey);
        if (File.Exists(file))
        {
            using var reader = new BinaryReader(File.OpenRead(file));
            for (int count = reader.ReadInt32(); count > 0; count--)
                Pictures.Add(BakedPicture.Read(reader, suffix));
            return false;
        }

        Pictures.AddRange(SourceText.Read(name + ".svg", Record));
        string fresh = $"{file}.{Environment.ProcessId}.{suffix}";
        using (var writer = new BinaryWriter(File.Create(fresh)))
        {
            writer.Write(Pictures.Count);
            foreach (BakedPicture picture in Pictures)
                picture.Write(writer);
        }

        File.Move(fresh, file, overwrite: true);
        return true;
    }

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Colour();

    [GeneratedRegex(@"url\(#([^)]+)\)")]
    private static partial Regex Reference();

    private static IEnumerable<XElement> OutermostGroups(XElement parent)
    {
        foreach (XElement child in parent.Elements())
        {
            if (child.Name == svg + "g" && child.Attribute("id") != null)
            {
                yield return child;
                continue;
            }

            foreach (XElement group in OutermostGroups(child))
                yield return group;
        }
    }

    private List<BakedPicture> Record()
    {
        XElement root = XDocument.Parse(text).Root!;
        var ids = new Dictionary<string, XElement>();
        foreach (XElement element in root.Descendants().Where(e => e.Attribute("id") != null))
            ids.TryAdd(element.Attribute("id")!.Value, element);
        float scale = (float?)root.Attribute("data-scale") ?? 1;
        List<XElement> groups = [.. OutermostGroups(root)];
        if (groups.Count == 0)
            groups.Add(new XElement(svg + "g", root.Elements()));
        var pictures = new List<BakedPicture>();
        foreach (XElement group in groups)
        {
            string? id = group.Attribute("id")?.Value;
            if (prefix != null && id?.StartsWith(prefix, StringComparison.Ordinal) != true)
                continue;
            var single = new XElement(svg + "svg", new XAttribute(XNamespace.Xmlns + "xlink", link), Shared(group, ids), group);
            pictures.Add(BakedPicture.Record(id == null ? name : $"{name}#{id}", suffix, single, group, scale));
        }

        return pictures;
    }

    /// <summary>What a group uses of the rest of the file.</summary>
    private static XElement Shared(XElement group, Dictionary<string, XElement> ids)
    {
        var defs = new XElement(svg + "defs");
        var known = new HashSet<string>(group.DescendantsAndSelf().Select(e => e.Attribute("id")?.Value).OfType<string>());
        var open = new Queue<XElement>([group]);
        while (open.TryDequeue(out XElement? next))
        {
            foreach (XAttribute attribute in next.DescendantsAndSelf().Attributes())
            {
                string? id = attribute.Name == link + "href" ? attribute.Value.TrimStart('#')
                    : Reference().Match(attribute.Value) is { Success: true } match ? match.Groups[1].Value : null;
                if (id != null && known.Add(id) && ids.TryGetValue(id, out XElement? used))
                {
                    defs.Add(used);
                    open.Enqueue(used);
                }
            }
        }

        return defs;
    }
}
