namespace Engine.Sound;

/// <summary>One layer as written: its kind, its subject and its numbers.</summary>
internal sealed class LayerLine
{
    private static readonly string[] common = ["at", "length", "attack", "decay", "release", "gain", "above", "below", "wander", "pan"];

    private static readonly Dictionary<LayerKind, string[]> known = new()
    {
        [LayerKind.Hit] = ["pitch", "bright", "click"],
        [LayerKind.Pluck] = ["pitch", "bright"],
        [LayerKind.Tone] = ["pitch", "vibrato", "rate"],
        [LayerKind.Noise] = ["grains"],
        [LayerKind.Crackle] = ["rate"],
        [LayerKind.Bubbles] = ["count", "pitch"],
        [LayerKind.Say] = ["pitch", "size", "speed", "rough", "breath"],
        [LayerKind.Notes] = ["step", "shift"]
    };

    private readonly Dictionary<string, Number> numbers = [];

    private LayerLine(LayerKind kind) => Kind = kind;

    public LayerKind Kind { get; }

    /// <summary>The wave, or the syllables to say.</summary>
    public string Subject { get; private set; } = "";

    public float[] Body { get; private set; } = [];

    public Recipe Instrument { get; private set; }

    public string[] Signs { get; private set; } = [];

    public static LayerLine Read(string[] words, Dictionary<string, float[]> bodies, Dictionary<string, Recipe> instruments)
    {
        if (!Enum.TryParse(words[0], ignoreCase: true, out LayerKind kind))
            throw new FormatException("unknown layer " + words[0]);
        var line = new LayerLine(kind);
        int i = 1;
        if (kind is LayerKind.Hit or LayerKind.Tone or LayerKind.Say or LayerKind.Notes)
            line.Subject = words[i++];
        if (kind == LayerKind.Hit)
            line.Body = bodies[line.Subject];
        if (kind == LayerKind.Notes)
            line.Instrument = instruments[line.Subject];
        for (; i < words.Length; i += 2)
        {
            if (kind == LayerKind.Notes && words[i] == "play")
            {
                line.Signs = NoteSigns.Unfold(words[(i + 1)..]);
                break;
            }

            if (!common.Contains(words[i]) && !known[kind].Contains(words[i]))
                throw new FormatException($"{words[0]} knows no {words[i]}");
            line.numbers[words[i]] = Number.Parse(words[i + 1]);
        }

        return line;
    }

    public bool Has(string word) => numbers.ContainsKey(word);

    /// <summary>The number after a word, for one clip of the list and one note.</summary>
    public float Get(string word, float standard, in Take take) =>
        numbers.TryGetValue(word, out Number? number) ? number.At(0f, take) : standard;

    public Number? GetSlide(string word) => numbers.GetValueOrDefault(word);
}
