namespace Engine.Sound;

/// <summary>One layer as written: its kind, its subject and its numbers.</summary>
internal sealed class LayerLine
{
    private static readonly string[] common =
        ["at", "length", "attack", "decay", "release", "gain", "above", "below", "band", "sharp", "drive", "wander", "gust", "flutter", "pan", "times", "every", "scatter"];

    private static readonly Dictionary<LayerKind, string[]> known = new()
    {
        [LayerKind.Hit] = ["pitch", "bright", "click"],
        [LayerKind.Pluck] = ["pitch", "bright"],
        [LayerKind.Tone] = ["pitch", "vibrato", "rate"],
        [LayerKind.Noise] = ["grains"],
        [LayerKind.Crackle] = ["rate"],
        [LayerKind.Bubbles] = ["count", "rate", "pitch"],
        [LayerKind.Say] = ["pitch", "size", "rough", "breath", "nose", "glide", "vibrato"],
        [LayerKind.Use] = ["pitch"],
        [LayerKind.Notes] = ["step", "shift", "swing"]
    };

    private readonly Dictionary<string, Number> numbers = [];

    private LayerLine(LayerKind kind) => Kind = kind;

    public LayerKind Kind { get; }

    /// <summary>The body, the wave, the recipe or the syllables.</summary>
    public string Subject { get; private set; } = "";

    /// <summary>The melody of a voice.</summary>
    public string Tune { get; private set; } = "0";

    public string[] Signs { get; private set; } = [];

    public static LayerLine Read(string[] words)
    {
        if (!Enum.TryParse(words[0], ignoreCase: true, out LayerKind kind))
            throw new FormatException("unknown layer " + words[0]);
        var line = new LayerLine(kind);
        int i = 1;
        if (kind is LayerKind.Hit or LayerKind.Tone or LayerKind.Say or LayerKind.Use or LayerKind.Notes)
            line.Subject = words[i++];
        for (; i < words.Length; i += 2)
        {
            if (kind == LayerKind.Notes && words[i] == "play")
            {
                line.Signs = NoteSigns.Unfold(words.AsSpan(i + 1));
                break;
            }

            if (kind == LayerKind.Say && words[i] == "tune")
                line.Tune = words[i + 1];
            else if (common.Contains(words[i]) || known[kind].Contains(words[i]))
                line.numbers[words[i]] = Number.Parse(words[i + 1]);
            else
                throw new FormatException($"{words[0]} knows no {words[i]}");
        }

        return line;
    }

    public bool Has(string word) => numbers.ContainsKey(word);

    /// <summary>The number after a word, for one clip of the list and one note.</summary>
    public float Get(string word, float standard, in Take take) =>
        numbers.TryGetValue(word, out Number? number) ? number.At(0f, take) : standard;

    public Number? GetSlide(string word) => numbers.GetValueOrDefault(word);
}
