namespace Engine.Sound;

/// <summary>How something sounds, as layers that are mixed.</summary>
internal sealed class Recipe
{
    public Recipe(string[] words)
    {
        for (int i = 0; i < words.Length; i += 2)
        {
            float value = Number.ParseConstant(words[i + 1]);
            switch (words[i])
            {
                case "room": Room = value; break;
                case "echo": Echo = value; break;
                case "beats": Beats = value; break;
                default: throw new FormatException("unknown word " + words[i]);
            }
        }
    }

    /// <summary>How much of the room is heard, from 0 to 1.</summary>
    public float Room { get; }

    /// <summary>Seconds that the room rings.</summary>
    public float Echo { get; } = 0.6f;

    /// <summary>Beats in the time that it is given; 0 counts in seconds.</summary>
    public float Beats { get; }

    public List<LayerLine> Layers { get; } = [];
}
