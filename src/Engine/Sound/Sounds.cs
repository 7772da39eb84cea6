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

    public static void Open(string folder)
    {
        known.Clear();
        missing.Clear();
        foreach (Recipe recipe in RecipeBook.Read(folder).Sounds.Values)
        {
            Ladder? ladder = recipe.Climbs ? new Ladder() : null;
            for (int i = 0; i < Math.Max(1, recipe.Count); i++)
            {
                int variant = i;
                string name = recipe.Count == 0 ? recipe.Name : recipe.Name + "." + (i + 1);
                known[name] = new SoundData(Renderer.GetLength(recipe, i), recipe.IsSteady || recipe.IsLoop, ladder, () => Renderer.Render(recipe, variant));
            }
        }

        foreach (string path in Directory.GetFiles(folder, "*.wav", SearchOption.AllDirectories))
            known[Path.GetFileNameWithoutExtension(path)] = new SoundData(WaveFile.GetLength(path), false, null, () => WaveFile.Read(path));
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
