using System.Collections.Concurrent;

namespace Engine.Rigs;

/// <summary>All figures by name, such as "KindLenny". Get is made for set-up; keep what it returns.</summary>
public static class Rigs
{
    private static readonly ConcurrentDictionary<string, byte> lost = new();
    private static Dictionary<string, RigData> known = [];

    public static IReadOnlyCollection<string> Names => known.Keys;

    /// <summary>Figures ("Ida") and animations ("Ida: breath") that were asked for and do not exist.</summary>
    public static IReadOnlyCollection<string> Missing => [.. lost.Keys.Order()];

    /// <summary>Reads all figures of a file.</summary>
    public static void Open(string file)
    {
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)));
        var all = new Dictionary<string, RigData>();
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            RigData rig = RigFormat.Read(reader);
            all.Add(rig.Name, rig);
        }

        known = all;
        lost.Clear();
    }

    public static bool Has(string name) => known.ContainsKey(name);

    /// <summary>The figure of that name, or a loud placeholder with one skin and one animation.</summary>
    public static RigData Get(string name)
    {
        if (known.TryGetValue(name, out RigData? rig))
            return rig;
        Miss(name);
        Joint[] joints = [new() { Name = "ground" }, new() { Name = "root", Slot = 1 }, new() { Name = "body", Parent = 1, Slot = 2 }];
        var skin = new Skin("default", ["", "", name], new Skin.Place[3], [2], 4);
        Turn[] still = [Turn.Rest, Turn.Rest, Turn.Rest];
        var idle = new Animation("idle", 30) { Loop = true, Keys = [new(0, KeyEase.Linear, still, 0, 0, 0, []), new(30, KeyEase.Linear, still, 0, 0, 0, [])] };
        return new RigData(name, joints, [skin], [idle]) { IsMissing = true }.Complete();
    }

    internal static void Miss(string name) => lost.TryAdd(name, 0);
}
