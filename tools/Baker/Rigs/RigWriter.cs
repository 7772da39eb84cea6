using System.Text.Json;
using Engine.Rigs;
using SkiaSharp;

namespace Baker.Rigs;

internal static class RigWriter
{
    /// <summary>Compiles all figures into one file and says how many there are.</summary>
    public static int Write(string art, string rigs, Dictionary<string, SKRect> pictures, string file)
    {
        using JsonDocument templates = SourceText.ReadJson(Path.Combine(rigs, "templates.json"));
        List<RigData> all = [.. Directory.EnumerateFiles(rigs, "*.json").Order(StringComparer.Ordinal)
            .Where(f => Path.GetFileName(f) is not ("templates.json" or "effects.json" or "interface.json"))
            .Select(f =>
            {
                using JsonDocument figure = SourceText.ReadJson(f);
                return RigCompiler.Compile(Path.GetFileNameWithoutExtension(f), figure.RootElement, templates.RootElement, art);
            })];
        foreach (string list in (ReadOnlySpan<string>)["effects.json", "interface.json"])
        {
            using JsonDocument effects = SourceText.ReadJson(Path.Combine(rigs, list));
            all.AddRange([.. effects.RootElement.EnumerateObject().Select(e => SourceText.Read(list, () => EffectCompiler.Compile(e.Name, e.Value, pictures, all)))]);
        }

        string fresh = file + ".new";
        using (var writer = new BinaryWriter(File.Create(fresh)))
        {
            writer.Write(all.Count);
            foreach (RigData rig in all)
                RigFormat.Write(writer, rig);
        }

        File.Move(fresh, file, overwrite: true);
        return all.Count;
    }
}
