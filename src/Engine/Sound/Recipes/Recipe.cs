namespace Engine.Sound;

/// <summary>One sound, or a list of its variants, as layers that are mixed.</summary>
internal sealed class Recipe
{
    private const float PEAK = -6f;
    private const float MUSIC_LOUDNESS = -20f;

    public Recipe(string name, string[] words)
    {
        Name = name;
        for (int i = 0; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "loop": IsLoop = true; break;
                case "climb": Climbs = true; break;
                case "steady": IsSteady = true; break;
                case "peak": Peak = Number.ParseConstant(words[++i]); break;
                case "loudness": Loudness = Number.ParseConstant(words[++i]); break;
                case "length": Length = Number.ParseConstant(words[++i]); break;
                case "room": Room = Number.ParseConstant(words[++i]); break;
                case "tempo": Tempo = Number.ParseConstant(words[++i]); break;
                case "beats": Beats = Number.ParseConstant(words[++i]); break;
                case ['x', .. var count]: Count = int.Parse(count); break;
                default: throw new FormatException("unknown word " + words[i]);
            }
        }

        if (Beats > 0)
        {
            Length = Beats * 60f / Tempo;
            Loudness ??= MUSIC_LOUDNESS;
        }
    }

    public string Name { get; }

    /// <summary>Clips in the list, or 0 for a single clip.</summary>
    public int Count { get; }

    public bool IsLoop { get; }

    public bool Climbs { get; }

    public bool IsSteady { get; }

    public float Peak { get; } = PEAK;

    public float? Loudness { get; }

    public float Room { get; }

    public float Tempo { get; } = 60f;

    public float Beats { get; }

    /// <summary>Seconds; 0 means as long as its layers.</summary>
    public float Length { get; }

    public List<LayerLine> Layers { get; } = [];
}
