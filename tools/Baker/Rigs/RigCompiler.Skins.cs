using System.Text.Json;
using Engine.Rigs;

namespace Baker.Rigs;

internal sealed partial class RigCompiler
{
    private Skin[] CompileSkins()
    {
        if (!figure.TryGetProperty("skins", out JsonElement list) || list.GetArrayLength() == 0)
            return [CompileSkin("default", default, -1)];
        var skins = new List<Skin>();
        List<JsonElement> all = [.. list.EnumerateArray()];
        foreach (JsonElement skin in all)
        {
            int source = skin.TryGetProperty("like", out JsonElement like)
                ? all.FindIndex(s => s.GetProperty("name").GetString() == like.GetString())
                : skins.Count;
            skins.Add(CompileSkin(skin.GetProperty("name").GetString()!, all[source], source));
        }

        return [.. skins];
    }

    private Skin CompileSkin(string skinName, JsonElement skin, int number)
    {
        bool recoloured = skin.ValueKind == JsonValueKind.Object && skin.TryGetProperty("colours", out JsonElement colours) && colours.EnumerateObject().Any();
        string suffix = recoloured ? $"@{number}" : "";
        var art = new FigurePart?[joints.Count];
        ulong visible = 0;
        List<FigurePart> file = files[0];
        if (skin.ValueKind == JsonValueKind.Object && skin.TryGetProperty("art", out JsonElement whole))
            file = files[figure.GetProperty("art").EnumerateArray().Select(f => f.GetString()).ToList().IndexOf(whole.GetString())];
        for (int i = 0; i < joints.Count; i++)
        {
            // A part that only another file of the same figure has stays away; the spares of looks are always at hand.
            FigurePart? own = file.Find(p => p.Name == joints[i].Name) ?? (file == files[0] ? joints[i] : null);
            art[i] = own;
            if (own is { Hidden: false })
                visible |= 1ul << i;
        }

        foreach (string spare in Names(skin, "swap"))
        {
            FigurePart part = parts[spare];
            art[index[part.Swap ?? throw new InvalidDataException($"Look {skinName} swaps in {spare}, which takes nobody's place.")]] = part;
        }

        foreach (string hidden in Names(skin, "hide"))
            art[index[hidden]] = null;
        foreach (string shown in Names(skin, "show"))
            visible |= 1ul << index[shown];
        // What a look adds for good is not a joint of the others.
        return new Skin(
            skinName,
            ["", "", .. art.Select(p => p == null ? "" : p.Art + suffix)],
            [default, default, .. art.Select((p, i) => p == null ? new Skin.Place(joints[i].X, joints[i].Y, joints[i].Rest) : new Skin.Place(p.X, p.Y, p.Rest))],
            [.. Enumerable.Range(0, joints.Count).OrderBy(i => (art[i] ?? joints[i]).Order).Select(i => (byte)(i + 2))],
            visible);
    }

    private static IEnumerable<string> Names(JsonElement skin, string key) =>
        skin.ValueKind == JsonValueKind.Object && skin.TryGetProperty(key, out JsonElement list) ? list.EnumerateArray().Select(n => n.GetString()!) : [];
}
