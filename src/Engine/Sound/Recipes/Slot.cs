namespace Engine.Sound;

/// <summary>One row of the table of sounds: what the game asks for, and what it gets.</summary>
internal sealed class Slot
{
    private readonly Number note;
    private readonly Number seconds;

    /// <param name="words">Name, clips, recipe, size, seconds, dB, and what else is to be said.</param>
    public Slot(string[] words)
    {
        if (words.Length < 6)
            throw new FormatException("a sound needs its name, clips, recipe, size, seconds and dB");
        Name = words[0];
        Count = words[1] == "-" ? 0 : int.Parse(words[1]);
        Recipes = words[2].Split('|');
        note = Number.Parse(words[3] == "-" ? "C4" : words[3]);
        seconds = Number.Parse(words[4]);
        Level = Number.ParseConstant(words[5]);
        foreach (string word in words.AsSpan(6))
        {
            switch (word)
            {
                case "loop": IsLoop = true; break;
                case "climb": Climbs = true; break;
                case "steady": IsSteady = true; break;
                case "early": IsEarly = true; break;
                default: throw new FormatException("unknown word " + word);
            }
        }
    }

    public string Name { get; }

    /// <summary>Clips in the list, or 0 for a single clip.</summary>
    public int Count { get; }

    /// <summary>One after the other, clip by clip.</summary>
    public string[] Recipes { get; }

    public float Level { get; }

    public bool IsLoop { get; }

    public bool Climbs { get; }

    public bool IsSteady { get; }

    public bool IsEarly { get; }

    public Take GetTake(int variant)
    {
        uint seed = 2166136261u;
        foreach (char letter in Name)
            seed = (seed ^ letter) * 16777619u;
        var take = new Take(variant, seed + (uint)variant * 7919u, 0f, 0f);
        return take with { Note = note.At(0f, take), Hold = seconds.At(0f, take) };
    }
}
