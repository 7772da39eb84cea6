using Engine.Host;

namespace Engine.Sound;

/// <summary>
/// All sounds of a folder by name. Most are recipes; a wave file NAME.wav, or NAME.1.wav and so on for a list, takes
/// the place of the recipe of that name.
/// </summary>
public static class Sounds
{
    private static readonly Dictionary<string, SoundData> known = [];
    private static readonly HashSet<string> missing = [];

    /// <summary>Every clip: "uiMenuUp", and "goldTaps.1" to "goldTaps.5" for a list.</summary>
    public static IReadOnlyCollection<string> Names => known.Keys;

    /// <summary>Names that were asked for and do not exist.</summary>
    public static IReadOnlyCollection<string> Missing => missing;

    /// <summary>Ends when the sounds are there that everybody hears first.</summary>
    internal static Task Early { get; private set; } = Task.CompletedTask;

    public static void Open(string folder)
    {
        known.Clear();
        missing.Clear();
        var book = RecipeBook.Read(folder);
        foreach (Slot slot in book.Slots.Values)
        {
            Ladder? ladder = slot.Climbs ? new Ladder(slot.GetTake(0).Note) : null;
            for (int i = 0; i < Math.Max(1, slot.Count); i++)
            {
                int variant = i;
                known[slot.Count == 0 ? slot.Name : slot.Name + "." + (i + 1)] = new SoundData(slot.GetTake(i).Hold, () => Renderer.Render(book, slot, variant))
                {
                    IsSteady = slot.IsSteady || slot.IsLoop,
                    IsEarly = slot.IsEarly,
                    Ladder = ladder
                };
            }
        }

        foreach (string path in Directory.GetFiles(folder, "*.wav", SearchOption.AllDirectories))
            known[Path.GetFileNameWithoutExtension(path)] = new SoundData(WaveFile.GetLength(path), () => WaveFile.Read(path));
    }

    /// <summary>Has the sounds made that everybody hears first, before any music.</summary>
    public static void PrepareEarly()
    {
        if (Mixer.HasDevice)
            Early = Task.Run(() =>
            {
                foreach (SoundData sound in known.Values)
                {
                    if (sound.IsEarly)
                        sound.Prepare();
                }
            });
    }

    /// <summary>The clips of a list, or the single clip of that name.</summary>
    public static AudioClip[] FindAll(string name)
    {
        if (known.ContainsKey(name))
            return [new AudioClip(name)];
        var clips = new List<AudioClip>();
        while (known.ContainsKey(name + "." + (clips.Count + 1)))
            clips.Add(new AudioClip(name + "." + (clips.Count + 1)));
        if (clips.Count == 0)
            missing.Add(name);
        return [.. clips];
    }

    /// <summary>Renders a clip into a wave file, to be heard and measured.</summary>
    public static void Save(string name, string path) => WaveFile.Write(path, known[name].Render());

    public static SoundReport Measure(string name) => SoundReport.Make(known[name].Render());

    internal static SoundData? Find(string name)
    {
        if (known.TryGetValue(name, out SoundData? sound))
            return sound;
        if (known.Count > 0 && missing.Add(name))
            Log.Warning("There is no sound " + name + ".");
        return null;
    }
}
