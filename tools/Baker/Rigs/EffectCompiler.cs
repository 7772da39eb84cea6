using System.Text.Json;
using Engine.Rigs;
using SkiaSharp;

namespace Baker.Rigs;

/// <summary>
/// Effects, shots and markers: drawn frames ("hit-1", "hit-2"...) spread over a length, instead of joints.
/// Every picture is a joint of its own that is shown for its time.
/// </summary>
internal sealed class EffectCompiler
{
    private const string SHEET = "effects/effects#";
    private readonly string name;
    private readonly JsonElement effect;
    private readonly Dictionary<string, SKRect> pictures;
    private readonly List<string> joints = [];

    private EffectCompiler(string name, JsonElement effect, Dictionary<string, SKRect> pictures)
    {
        this.name = name;
        this.effect = effect;
        this.pictures = pictures;
    }

    public static RigData Compile(string name, JsonElement effect, Dictionary<string, SKRect> pictures, IReadOnlyList<RigData> figures)
    {
        RigData rig = effect.TryGetProperty("figure", out JsonElement figure)
            ? CompileThrown(name, effect, pictures, figures.First(f => f.Name == figure.GetString()))
            : new EffectCompiler(name, effect, pictures).Compile();
        return rig.Complete();
    }

    /// <summary>What a figure throws, in every look it has.</summary>
    private static RigData CompileThrown(string name, JsonElement shot, Dictionary<string, SKRect> pictures, RigData figure)
    {
        int part = figure.FindJoint(shot.GetProperty("part").GetString()!);
        var skins = new List<Skin>();
        foreach (JsonElement look in shot.GetProperty("looks").EnumerateArray())
        {
            string art = look.ValueKind == JsonValueKind.String ? look.GetString()! : figure.Skins[look.GetInt32()].Art[part];

            // It spins about its middle.
            SKRect bounds = pictures[art];
            skins.Add(new Skin($"{skins.Count + 1}", ["", "", art], [default, default, new Skin.Place(-bounds.MidX, -bounds.MidY, 0)], [2], 1));
        }

        Joint[] joints = [new() { Name = "ground" }, new() { Name = "root", Slot = Joint.ROOT }, new() { Name = "shot", Parent = Joint.ROOT, Slot = 2 }];
        Turn[] still = [Turn.Rest, Turn.Rest, Turn.Rest];
        var rest = new Animation("animation", 30) { Loop = true, Keys = [new(0, KeyEase.Linear, still, 0, 0, 0, []), new(30, KeyEase.Linear, still, 0, 0, 0, [])] };
        return new RigData(name, joints, [.. skins], [rest]) { Units = figure.Units };
    }

    private RigData Compile()
    {
        foreach (JsonProperty clip in effect.GetProperty("clips").EnumerateObject())
        {
            foreach (string picture in Frames(clip.Value).Concat(Extra(clip.Value)))
            {
                if (!joints.Contains(picture))
                    joints.Add(picture);
            }
        }

        if (effect.TryGetProperty("points", out JsonElement points))
            joints.AddRange(points.EnumerateArray().Select(p => p.GetString()!));
        return new RigData(
            name,
            [new() { Name = "ground" }, new() { Name = "root", Slot = Joint.ROOT }, .. joints.Select((j, i) => new Joint { Name = j[(j.IndexOf('#') + 1)..], Parent = Joint.ROOT, Slot = i + 2, Hidden = true })],
            CompileSkins(),
            [.. effect.GetProperty("clips").EnumerateObject().Select(c => CompileClip(c.Name, c.Value))])
        {
            Units = effect.TryGetProperty("units", out JsonElement units) ? units.GetSingle() : 1,
        };
    }

    /// <summary>"hit" stands for hit-1, hit-2 and so on.</summary>
    private List<string> Frames(JsonElement clip)
    {
        if (!clip.TryGetProperty("frames", out JsonElement frames))
            return [];
        if (frames.ValueKind == JsonValueKind.Array)
            return [.. frames.EnumerateArray().Select(f => Full(f.GetString()!))];
        string prefix = Full(frames.GetString()!);
        List<string> found = [.. Enumerable.Range(0, 20).Select(i => $"{prefix}-{i}").Where(pictures.ContainsKey)];
        return found.Count > 0 ? found : throw new InvalidDataException($"{name}: there is no picture {prefix}-1.");
    }

    /// <summary>Pictures that move on their own: [name, from, to].</summary>
    private static List<string> Extra(JsonElement clip) =>
        clip.TryGetProperty("with", out JsonElement with) ? [.. with.EnumerateArray().Select(w => Full(w[0].GetString()!))] : [];

    /// <summary>A point is a joint without a picture, for things that the game hangs on it.</summary>
    private bool IsPoint(string joint) => effect.TryGetProperty("points", out JsonElement points) && points.EnumerateArray().Any(p => p.GetString() == joint);

    private int IndexOf(string joint) => joint == "root" ? Joint.ROOT : joints.IndexOf(IsPoint(joint) ? joint : Full(joint)) + 2;

    private static string Full(string picture) => picture.Contains('#') ? picture : SHEET + picture;

    private Skin[] CompileSkins()
    {
        if (!effect.TryGetProperty("skins", out JsonElement skins))
            return [CompileSkin("default", default, "")];
        if (skins.ValueKind == JsonValueKind.Number)
            return [.. Enumerable.Range(1, skins.GetInt32()).Select(i => CompileSkin($"{i}", default, ""))];
        return [.. skins.EnumerateArray().Select((s, i) => CompileSkin(s.GetProperty("name").GetString()!, s, s.TryGetProperty("colours", out _) ? $"@{name}.{i}" : ""))];
    }

    private Skin CompileSkin(string skinName, JsonElement skin, string suffix)
    {
        string Art(string joint)
        {
            if (IsPoint(joint))
                return "";
            if (skin.ValueKind == JsonValueKind.Object && skin.TryGetProperty("swap", out JsonElement swap))
            {
                foreach (JsonProperty pair in swap.EnumerateObject())
                    joint = joint.Replace(Full(pair.Name), Full(pair.Value.GetString()!), StringComparison.Ordinal);
            }

            return pictures.ContainsKey(joint + suffix) ? joint + suffix : throw new InvalidDataException($"{name}: there is no picture {joint + suffix}.");
        }

        return new Skin(skinName, ["", "", .. joints.Select(Art)], new Skin.Place[joints.Count + 2], [.. joints.Select((_, i) => (byte)(i + 2))], 0);
    }

    private Animation CompileClip(string clipName, JsonElement clip)
    {
        float length = clip.GetProperty("len").GetSingle();
        bool loop = clip.TryGetProperty("loop", out _);
        List<string> frames = Frames(clip);
        float[] starts = clip.TryGetProperty("at", out JsonElement at)
            ? [.. at.EnumerateArray().Select(a => a.GetSingle()), length]
            : [.. Enumerable.Range(0, frames.Count + 1).Select(i => i * length / frames.Count)];
        var spans = new List<Animation.Span>();
        for (int i = 0; i < frames.Count; i++)
        {
            // The last frame stays for the very end of the clip.
            float end = i == frames.Count - 1 ? length + 1 : starts[i + 1];
            spans.Add(new Animation.Span(starts[i], end, Animation.SpanKind.Show, joints.IndexOf(frames[i]) + 2));
        }

        if (clip.TryGetProperty("with", out JsonElement with))
            spans.AddRange(with.EnumerateArray().Select(w => new Animation.Span(w[1].GetSingle(), w[2].GetSingle(), Animation.SpanKind.Show, joints.IndexOf(Full(w[0].GetString()!)) + 2)));
        Animation.Key[] keys = clip.TryGetProperty("keys", out JsonElement list) ? ReadKeys(list) : loop || frames.Count < 2 ? StillKeys(length) : GrowingKeys(frames, starts, fades: !clip.TryGetProperty("stay", out _));
        return new Animation(clipName, length) { Loop = loop, Keys = keys, Spans = [.. spans] };
    }

    private Turn[] Rest()
    {
        var turns = new Turn[joints.Count + 2];
        turns.AsSpan().Fill(Turn.Rest);
        return turns;
    }

    private Animation.Key[] StillKeys(float length) => [new(0, KeyEase.Linear, Rest(), 0, 0, 0, []), new(length, KeyEase.Linear, Rest(), 0, 0, 0, [])];

    /// <summary>Every frame swells a little while it is seen, and the last one fades: few drawings look like many.</summary>
    private Animation.Key[] GrowingKeys(List<string> frames, float[] starts, bool fades)
    {
        var keys = new Animation.Key[starts.Length];
        for (int i = 0; i < starts.Length; i++)
        {
            Turn[] turns = Rest();
            if (i < frames.Count)
                turns[joints.IndexOf(frames[i]) + 2] = Turn.Rest with { ScaleX = 0.93f, ScaleY = 0.93f };
            if (i > 0)
                turns[joints.IndexOf(frames[i - 1]) + 2] = Turn.Rest with { ScaleX = 1.06f, ScaleY = 1.06f, Alpha = i == frames.Count && fades ? 0 : 1 };
            keys[i] = new Animation.Key(starts[i], KeyEase.Linear, turns, 0, 0, 0, []);
        }

        return keys;
    }

    private Animation.Key[] ReadKeys(JsonElement list) => [.. list.EnumerateArray().Select(k =>
    {
        Turn[] turns = Rest();
        foreach (JsonProperty turn in k[1].EnumerateObject())
            turns[IndexOf(turn.Name)] = PoseBook.ReadTurn(turn.Value);
        return new Animation.Key(k[0].GetSingle(), k.GetArrayLength() > 2 ? ClipCompiler.EaseOf(k[2].GetString()!) : KeyEase.Linear, turns, 0, 0, 0, []);
    })];
}
