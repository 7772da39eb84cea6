using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using Engine.Rigs;

namespace Baker.Rigs;

/// <summary>Fills the templates of a figure's clips: times in frames, poses by joint, joints unwound.</summary>
internal sealed partial class ClipCompiler
{
    private readonly JsonElement clips;
    private readonly JsonElement templates;
    private readonly PoseBook poses;
    private readonly List<FigurePart> joints;
    private readonly Dictionary<string, int> index;
    private readonly Dictionary<string, string[]> chains = [];

    /// <summary>Hand: where the blade in it points while all turns are 0.</summary>
    private readonly Dictionary<string, float> held = [];

    public ClipCompiler(JsonElement figure, JsonElement templates, PoseBook poses, List<FigurePart> joints, Dictionary<string, int> index)
    {
        clips = figure.GetProperty("clips");
        this.templates = templates.GetProperty("templates");
        this.poses = poses;
        this.joints = joints;
        this.index = index;
        foreach (FigurePart part in joints)
        {
            List<string> chain = [part.Name];
            while (joints[index[chain[^1]]] is { IsFree: false, Parent: var parent })
                chain.Add(parent);
            chains.Add(part.Name, [.. chain]);
        }

        foreach (FigurePart hand in joints.Where(p => p.Name.StartsWith("hand", StringComparison.Ordinal)))
            FindBlade(hand);
    }

    public Animation[] CompileAll()
    {
        var all = clips.EnumerateObject().ToDictionary(c => c.Name, c => Compile(c.Name));
        foreach (JsonProperty clip in clips.EnumerateObject())
        {
            if (Fill(clip.Name).TryGetValue("after", out JsonElement after))
                all[clip.Name].After = all[after.GetString()!];
        }

        return [.. all.Values];
    }

    public ulong Mask(IEnumerable<string> names) => names.Aggregate(0ul, (mask, n) => index.TryGetValue(n, out int i) ? mask | (1ul << i) : mask);

    public Turn[] Turns(NamedPose pose) => [pose["ground"], pose["root"], .. joints.Select(j => pose[j.Name])];

    [GeneratedRegex(@"^([he])(?:\*([\d.]+))?([+-][\d.]+)?$")]
    private static partial Regex Moment();

    public static KeyEase EaseOf(string name) => name switch
    {
        "lin" => KeyEase.Linear,
        "io" => KeyEase.InOut,
        "out" => KeyEase.Out,
        "in" => KeyEase.In,
        "up" => KeyEase.Up,
        _ => throw new InvalidDataException($"There is no easing \"{name}\"."),
    };

    /// <summary>The clip's own entries over those of the template, or of the other clip, that it is like.</summary>
    private Dictionary<string, JsonElement> Fill(string name)
    {
        var clip = clips.GetProperty(name).EnumerateObject().ToDictionary(e => e.Name, e => e.Value);
        while (clip.Remove("like", out JsonElement like))
        {
            if (!templates.TryGetProperty(like.GetString()!, out JsonElement source) && !clips.TryGetProperty(like.GetString()!, out source))
                throw new InvalidDataException($"{name} is like {like}, which does not exist.");
            foreach (JsonProperty entry in source.EnumerateObject())
                clip.TryAdd(entry.Name, entry.Value);
        }

        return clip;
    }

    private Animation Compile(string name)
    {
        Dictionary<string, JsonElement> clip = Fill(name);
        float length = clip["len"].GetSingle();
        float hit = clip.TryGetValue("hit", out JsonElement h) ? h.GetSingle() : float.NaN;
        Dictionary<string, string> use = clip.TryGetValue("use", out JsonElement u) ? u.EnumerateObject().ToDictionary(e => e.Name, e => e.Value.GetString()!) : [];
        float When(JsonElement moment)
        {
            if (moment.ValueKind == JsonValueKind.Number)
                return moment.GetSingle();
            Match m = Moment().Match(moment.GetString()!);
            float factor = m.Groups[2].Success ? float.Parse(m.Groups[2].Value, CultureInfo.InvariantCulture) : 1;
            float offset = m.Groups[3].Success ? float.Parse(m.Groups[3].Value, CultureInfo.InvariantCulture) : 0;
            return m.Success ? ((m.Groups[1].Value == "h" ? hit : length) * factor) + offset : throw new InvalidDataException($"{name}: {moment} is no moment.");
        }

        string Named(string text) => string.Join('+', text.Split('+').Select(term =>
        {
            string[] factors = term.Split('*');
            factors[0] = use.GetValueOrDefault(factors[0], factors[0]);
            return string.Join('*', factors);
        }));

        JsonElement[] list = [.. clip["keys"].EnumerateArray()];
        NamedPose[] posed = [.. list.Select(k => poses.Mix(Named(k[1].GetString()!), k.GetArrayLength() > 3 ? k[3] : default))];
        float[] times = [.. list.Select(k => When(k[0]))];
        if (times[0] != 0 || times[^1] != length || times.Zip(times.Skip(1)).Any(t => t.First >= t.Second))
            throw new InvalidDataException($"{name}: keys out of order: {string.Join(", ", times)}");
        for (int i = 0; i < posed.Length; i++)
            Unwind(posed[Math.Max(0, i - 1)], posed[i], list[i].GetArrayLength() > 3 ? list[i][3] : default);
        Animation.Swing trail = default;
        if (clip.TryGetValue("trail", out JsonElement t))
            trail = new(t[0].GetSingle(), t[1].GetSingle(), t[2].GetSingle());
        else if (!float.IsNaN(hit))
            trail = new(hit - 4.5f, hit, 2.4f);
        return new Animation(name, length)
        {
            Loop = clip.ContainsKey("loop"),
            Hit = hit,
            Keys = [.. posed.Select((p, i) => new Animation.Key(
                times[i], EaseOf(list[i].GetArrayLength() > 2 ? list[i][2].GetString()! : "io"), Turns(p), Mask(p.Swap), Mask(p.Show), Mask(p.Hide),
                i + 1 < posed.Length ? Holds(p, posed[i + 1]) : []))],
            Spans = !clip.TryGetValue("spans", out JsonElement spans) ? [] : [.. spans.EnumerateArray()
                .Select(s => (From: When(s[0]), To: When(s[1]), Kind: s[2].GetString()!, Part: use.GetValueOrDefault(s[3].GetString()!, s[3].GetString()!)))
                .Where(s => index.ContainsKey(s.Part))
                .Select(s => new Animation.Span(s.From, s.To, Enum.Parse<Animation.SpanKind>(s.Kind, ignoreCase: true), index[s.Part] + 2))],
            Shakes = !clip.TryGetValue("shake", out JsonElement shakes) ? [] : [.. shakes.EnumerateArray()
                .Select(s => new Animation.Shake(When(s[0]), When(s[1]), index[s[2].GetString()!] + 2, s[3].GetSingle()))],
            Spinning = clip.TryGetValue("spin", out JsonElement spin)
                ? new Animation.Spin(When(spin[0]), When(spin[1]), spin[2].GetSingle(), EaseOf(spin[3].GetString()!)) : default,
            Trail = trail,
        };
    }

    private Animation.Hold[] Holds(NamedPose from, NamedPose to) => [.. from.Hold.Keys.Union(to.Hold.Keys).Select(hand =>
    {
        NamedPose.HoldOn a = from.Hold.GetValueOrDefault(hand) ?? to.Hold[hand];
        NamedPose.HoldOn b = to.Hold.GetValueOrDefault(hand) ?? a;
        int on = a.On == "root" ? Joint.ROOT : index[a.On] + 2;
        return new Animation.Hold(index[hand] + 2, on, a.X, a.Y, a.Degrees, b.X, b.Y, b.Degrees, from.Hold.ContainsKey(hand) ? 1 : 0, to.Hold.ContainsKey(hand) ? 1 : 0);
    })];

    private void FindBlade(FigurePart hand)
    {
        FigurePart? thing = joints.Where(p => p.Parent == hand.Name && !p.Hidden).MaxBy(p => Math.Pow(p.Right - p.Left, 2) + Math.Pow(p.Bottom - p.Top, 2));
        if (thing == null)
            return;
        (float x, float y) = Affine.Place(thing.X, thing.Y, thing.Rest, 1, 1).At((thing.Left + thing.Right) / 2, (thing.Top + thing.Bottom) / 2);
        float up = PoseMath.Short((MathF.Atan2(y, x) * (180 / MathF.PI)) + chains[hand.Name].SkipLast(1).Sum(q => joints[index[q]].Rest));
        if (MathF.Abs(up - 90) > 30)
            held.Add(hand.Name, up); // a sack or a bow hangs: it may turn any way
    }

    /// <summary>Joints take the short way round, and what a hand holds never passes straight down.</summary>
    private void Unwind(NamedPose from, NamedPose to, JsonElement own)
    {
        foreach (FigurePart part in joints.OrderBy(p => chains[p.Name].Length))
        {
            string[] chain = chains[part.Name];
            if (part.Swap != null || chain.Skip(1).Any(held.ContainsKey) || (own.ValueKind == JsonValueKind.Object && own.TryGetProperty(part.Name, out _)))
                continue;
            float turns = held.TryGetValue(part.Name, out float blade)
                ? MathF.Ceiling((blade + chain.SkipLast(1).Sum(q => to[q].Degrees) - 90) / 360)
                : MathF.Round(chain.Sum(q => to[q].Degrees - from[q].Degrees) / 360);
            if (turns != 0)
            {
                Turn turn = to[part.Name];
                turn.Degrees -= 360 * turns;
                to.Turns[part.Name] = turn;
            }
        }
    }
}
