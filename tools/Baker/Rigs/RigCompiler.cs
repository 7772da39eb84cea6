using System.Text.Json;
using System.Text.RegularExpressions;
using Engine.Rigs;

namespace Baker.Rigs;

/// <summary>Turns a figure's text (poses, clips, looks) and its drawn parts into what the game poses.</summary>
internal sealed partial class RigCompiler
{
    private readonly string name;
    private readonly JsonElement figure;
    private readonly JsonElement templates;
    private readonly List<List<FigurePart>> files;
    private readonly List<FigurePart> joints = [];
    private readonly Dictionary<string, int> index = [];
    private readonly Dictionary<string, FigurePart> parts = [];
    private readonly PoseBook poses;

    private RigCompiler(string name, JsonElement figure, JsonElement templates, string art)
    {
        this.name = name;
        this.figure = figure;
        this.templates = templates;
        files = [.. figure.GetProperty("art").EnumerateArray().Select(f => FigurePart.ReadAll(art, f.GetString()!))];
        CollectJoints();
        poses = new PoseBook(figure.GetProperty("poses"), templates.GetProperty("poses"), n => n is "ground" or "root" || parts.ContainsKey(n));
    }

    public static RigData Compile(string name, JsonElement figure, JsonElement templates, string art) =>
        SourceText.Read(name, () => new RigCompiler(name, figure, templates, art).Compile());

    [GeneratedRegex("^(leg|foot|shoe|boot|base|puddle)")]
    private static partial Regex Soles();

    [GeneratedRegex(@"-\d$")]
    private static partial Regex Number();

    private RigData Compile()
    {
        Affine[] rest = RestPlaces();
        Foot[] feet = FindFeet(rest);
        int body = FindBody();
        NamedPose? hurt = poses.Find("hurt");
        Joint[] compiled = [new() { Name = "ground" }, new() { Name = "root", Slot = Joint.ROOT }, .. joints.Select(CompileJoint)];
        var clips = new ClipCompiler(figure, templates, poses, joints, index);
        return new RigData(name, compiled, CompileSkins(), clips.CompileAll())
        {
            Units = Value("units", 2.2f),
            Shadow = ShadowWidth(feet, rest, body),
            Body = body + 2,
            Squash = Value("squash", 0.004f),
            Late = FindLate(),
            Feet = feet,
            Tip = FindTip(),
            Hurt = hurt == null ? null : clips.Turns(hurt),
            HurtFace = hurt == null ? 0 : clips.Mask(hurt.Swap),
            Doze = clips.Turns(poses.Get("doze")),
        }.Complete();
    }

    private float Value(string key, float otherwise) => figure.TryGetProperty(key, out JsonElement value) ? value.GetSingle() : otherwise;

    /// <summary>Parts of the first file, those that only looks add, and the spares that poses or clips name; parents first.</summary>
    private void CollectJoints()
    {
        string named = figure.GetProperty("poses").GetRawText() + figure.GetProperty("clips").GetRawText();
        foreach (List<FigurePart> file in files)
        {
            foreach (FigurePart part in file)
            {
                if (parts.TryAdd(part.Name, part) && (file == files[0] || part.Swap == null || named.Contains($"\"{part.Name}\"", StringComparison.Ordinal)))
                    joints.Add(file == files[0] ? part : part with { Hidden = true });
            }
        }

        var waiting = new List<FigurePart>(joints);
        joints.Clear();
        while (waiting.Count > 0)
        {
            FigurePart next = waiting.Find(p => p.IsFree || index.ContainsKey(p.Parent))
                ?? throw new InvalidDataException($"{waiting[0].Name} hangs on {waiting[0].Parent}, which does not exist.");
            waiting.Remove(next);
            index.Add(next.Name, joints.Count);
            joints.Add(next);
        }

        if (joints.Count > 64)
            throw new InvalidDataException($"{joints.Count} parts are more than the 64 that a figure may have.");
    }

    private Joint CompileJoint(FigurePart part)
    {
        int own = index[part.Name] + 2;
        int slot = part.Swap is { } other && index.TryGetValue(other, out int taken) ? taken + 2 : own;
        return new Joint
        {
            Name = part.Name,
            Parent = part.Parent == "ground" ? Joint.GROUND : part.Parent == "root" ? Joint.ROOT : index[part.Parent] + 2,
            Slot = slot,
            Depth = Chain(part).Count - 1,
            Hidden = part.Hidden,
            X = part.X,
            Y = part.Y,
            Rest = part.Rest,
        };
    }

    private List<FigurePart> Chain(FigurePart part)
    {
        List<FigurePart> chain = [part];
        while (!chain[^1].IsFree)
            chain.Add(joints[index[chain[^1].Parent]]);
        return chain;
    }

    private Affine[] RestPlaces()
    {
        var places = new Affine[joints.Count];
        for (int i = 0; i < places.Length; i++)
        {
            FigurePart part = joints[i];
            var own = Affine.Place(part.X, part.Y, part.Rest, 1, 1);
            places[i] = part.IsFree ? own : places[index[part.Parent]] * own;
        }

        return places;
    }

    /// <summary>What most other parts hang on.</summary>
    private int FindBody() => Enumerable.Range(0, joints.Count).Where(i => joints[i].Parent == "root")
        .MaxBy(i => joints.Count(p => Chain(p)[^1].Name == joints[i].Name));

    /// <summary>Heel, toe and how deep they may sink; who flies has no feet.</summary>
    private Foot[] FindFeet(Affine[] rest)
    {
        var feet = new List<Foot>();
        for (int i = 0; i < joints.Count; i++)
        {
            FigurePart part = joints[i];
            if (part.Hidden || !Soles().IsMatch(part.Name))
                continue;
            Affine m = rest[i];
            (float X, float Y)[] outline = [.. part.Outline.Select(p => m.At(p.X, p.Y))];
            float ground = outline.Max(p => p.Y);
            if (MathF.Abs(ground) >= 30)
                continue;
            float[] sole = [.. outline.Where(p => p.Y > ground - 14).Select(p => p.X)];
            (float X, float Y) Own(float x) => ((m.A * (x - m.E)) + (m.B * (ground - m.F)), (m.C * (x - m.E)) + (m.D * (ground - m.F)));
            (float X, float Y) heel = Own(sole.Min());
            (float X, float Y) toe = Own(sole.Max());
            feet.Add(new Foot(i + 2, heel.X, heel.Y, toe.X, toe.Y, MathF.Max(0, ground)));
        }

        return [.. feet];
    }

    private float ShadowWidth(Foot[] feet, Affine[] rest, int body)
    {
        if (figure.TryGetProperty("shadow", out JsonElement width))
            return width.GetSingle();
        if (feet.Length == 0)
        {
            // Who flies is drawn around the middle of the body.
            return joints[body].Bottom > 30 ? 0 : 160 * 0.62f;
        }

        float[] xs = [.. feet.SelectMany(f => new[] { rest[f.Joint - 2].At(f.HeelX, f.HeelY).X, rest[f.Joint - 2].At(f.ToeX, f.ToeY).X })];
        return (xs.Max() - xs.Min()) * 0.62f;
    }

    private Late[] FindLate()
    {
        JsonElement common = templates.GetProperty("late");
        bool some = figure.TryGetProperty("late", out JsonElement own);
        var late = new List<Late>();
        foreach (FigurePart part in joints.Where(p => p.Swap == null))
        {
            if ((some && own.TryGetProperty(part.Name, out JsonElement v)) || common.TryGetProperty(Number().Replace(part.Name, ""), out v))
            {
                float hop = v.GetArrayLength() > 2 ? v[2].GetSingle() : 0;
                late.Add(new Late(index[part.Name] + 2, v[0].GetSingle(), v[1].GetSingle(), hop, (part.Left + part.Right) / 2, (part.Top + part.Bottom) / 2));
            }
        }

        // Neighbours share the way of their parent.
        return [.. late.OrderBy(l => joints[l.Joint - 2].Parent, StringComparer.Ordinal)];
    }

    private Tip? FindTip()
    {
        if (!figure.TryGetProperty("tip", out JsonElement tip))
            return null;
        float[] v = [.. tip.EnumerateArray().Skip(1).Select(n => n.GetSingle())];
        int joint = index[tip[0].GetString()!] + 2;
        return v.Length == 3 ? new Tip(joint, v[0], v[2], v[1], v[2]) : new Tip(joint, v[0], v[1], v[2], v[3]);
    }
}
