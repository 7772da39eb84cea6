using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Baker.Rigs;

/// <summary>A group of a figure file: where it hangs, and the end points of its outlines.</summary>
internal sealed partial record FigurePart(string Name, string Art, string Parent, float X, float Y, float Rest, float Order, string? Swap, bool Hidden)
{
    private static readonly XNamespace svg = "http://www.w3.org/2000/svg";

    public (float X, float Y)[] Outline { get; private init; } = [];

    /// <summary>It hangs on no other part, but on the whole figure, or on the place where it stands: gusts stay out of spins and leaps.</summary>
    public bool IsFree => Parent is "root" or "ground";

    public float Left => Outline.Min(p => p.X);
    public float Right => Outline.Max(p => p.X);
    public float Top => Outline.Min(p => p.Y);
    public float Bottom => Outline.Max(p => p.Y);

    /// <summary>All parts of one file below assets/art.</summary>
    public static List<FigurePart> ReadAll(string art, string file)
    {
        XElement root = XDocument.Load(Path.Combine(art, file + ".svg")).Root!;
        return [.. root.Elements(svg + "g").Where(g => g.Attribute("data-parent") != null).Select(g => Read(g, file))];
    }

    private static FigurePart Read(XElement group, string file)
    {
        string Text(string name) => group.Attribute(name)?.Value ?? throw new InvalidDataException($"{file}: {group.Attribute("id")?.Value} lacks {name}.");
        float[] at = [.. Text("data-at").Split(' ').Select(Number)];
        string? swap = group.Attribute("data-swap")?.Value;
        string id = Text("id");
        return new FigurePart(id, $"{file}#{id}", Text("data-parent"), at[0], at[1], Number(Text("data-rest")), Number(Text("data-order")), swap,
            swap != null || group.Attribute("data-hidden") != null)
        {
            Outline = OutlineOf(group),
        };
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"([MLHVCQSAZmlhvcqsaz])([^MLHVCQSAZmlhvcqsaz]*)")]
    private static partial Regex Command();

    [GeneratedRegex(@"-?(?:\d+\.?\d*|\.\d+)")]
    private static partial Regex Digits();

    [GeneratedRegex(@"^translate\(([-\d.]+) ([-\d.]+)\)")]
    private static partial Regex Translate();

    /// <summary>End points of all paths: enough for a part's box and its sole.</summary>
    private static (float X, float Y)[] OutlineOf(XElement group)
    {
        Match moved = Translate().Match(group.Elements().FirstOrDefault()?.Attribute("transform")?.Value ?? "");
        float ox = moved.Success ? Number(moved.Groups[1].Value) : 0;
        float oy = moved.Success ? Number(moved.Groups[2].Value) : 0;
        var points = new List<(float, float)>();
        foreach (string path in group.Descendants(svg + "path").Select(p => p.Attribute("d")?.Value).OfType<string>())
        {
            float x = 0, y = 0, startX = 0, startY = 0;
            foreach (Match command in Command().Matches(path))
            {
                char letter = command.Groups[1].Value[0];
                float[] v = [.. Digits().Matches(command.Groups[2].Value).Select(d => Number(d.Value))];
                char kind = char.ToUpperInvariant(letter);
                if (kind == 'Z')
                {
                    (x, y) = (startX, startY);
                    continue;
                }

                bool relative = char.IsLower(letter);
                int n = kind switch { 'H' or 'V' => 1, 'C' => 6, 'Q' or 'S' => 4, 'A' => 7, _ => 2 };
                for (int i = 0; i <= v.Length - n; i += n)
                {
                    float rx = relative ? x : 0;
                    float ry = relative ? y : 0;
                    (x, y) = kind switch
                    {
                        'H' => (v[i] + rx, y),
                        'V' => (x, v[i] + ry),
                        _ => (v[i + n - 2] + rx, v[i + n - 1] + ry),
                    };
                    if (kind == 'M' && i == 0)
                        (startX, startY) = (x, y);
                    points.Add((x + ox, y + oy));
                }
            }
        }

        return points.Count > 0 ? [.. points] : [(0, 1)];
    }
}
