using System.Globalization;
using System.Text.Json;
using Engine.Rigs;

namespace Baker.Rigs;

/// <summary>Turns by joint, and what a pose swaps, shows, hides and holds on to.</summary>
internal sealed class NamedPose
{
    public Dictionary<string, Turn> Turns { get; } = [];
    public List<string> Swap { get; set; } = [];
    public List<string> Show { get; set; } = [];
    public List<string> Hide { get; set; } = [];
    public Dictionary<string, HoldOn> Hold { get; set; } = [];

    public Turn this[string joint] => Turns.GetValueOrDefault(joint, Turn.Rest);

    /// <summary>A hand on a point of a part, at an angle if one is given.</summary>
    internal sealed record HoldOn(string On, float X, float Y, float Degrees);
}

/// <summary>The poses of one figure by name; poses can be calculated with: "strike*1.05", "idle+puff".</summary>
internal sealed class PoseBook(JsonElement own, JsonElement common, Func<string, bool> isJoint)
{
    /// <summary>One pose a blow is enough for an enemy: these take the place of what is missing.</summary>
    private static readonly Dictionary<string, string> standIns = new()
    {
        ["wind-up"] = "attack*-.5",
        ["strike"] = "attack",
        ["follow"] = "strike*1.08",
        ["hurt"] = "dying*.3",
    };

    private readonly Dictionary<string, NamedPose?> known = [];

    public NamedPose Get(string name) => Find(name) ?? throw new InvalidDataException($"There is no pose \"{name}\".");

    public NamedPose? Find(string name)
    {
        if (known.TryGetValue(name, out NamedPose? pose))
            return pose;
        known[name] = null; // a pose that leans on itself is missing
        if (own.ValueKind == JsonValueKind.Object && own.TryGetProperty(name, out JsonElement numbers))
        {
            pose = Mix(numbers.TryGetProperty("from", out JsonElement from) ? from.GetString()! : "", numbers);
        }
        else if (common.TryGetProperty(name, out numbers))
        {
            pose = Mix("", numbers);
        }
        else if (standIns.TryGetValue(name, out string? text) && Find(text.Split('*')[0]) is { } like)
        {
            pose = Mix(text, default);
            if (name == "hurt")
                pose.Swap = [.. like.Swap];
        }

        known[name] = pose;
        return pose;
    }

    /// <summary>"strike*.4+idle*.6", then numbers of its own that take the place of those.</summary>
    public NamedPose Mix(string text, JsonElement numbers)
    {
        var mixed = new NamedPose();
        foreach (string term in text.Split('+', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] factors = term.Split('*');
            float share = factors.Skip(1).Aggregate(1f, (k, f) => k * float.Parse(f, CultureInfo.InvariantCulture));
            NamedPose pose = Get(factors[0]);
            foreach ((string joint, Turn turn) in pose.Turns)
            {
                Turn sum = mixed[joint];
                sum.Add(turn, share);
                mixed.Turns[joint] = sum;
            }

            // From half a pose on, its face and things come along.
            if (share >= 0.5f)
            {
                mixed.Swap = [.. mixed.Swap, .. pose.Swap];
                mixed.Show = [.. mixed.Show, .. pose.Show];
                mixed.Hide = [.. mixed.Hide, .. pose.Hide];
                mixed.Hold = mixed.Hold.Concat(pose.Hold).GroupBy(h => h.Key).ToDictionary(h => h.Key, h => h.Last().Value);
            }
        }

        if (numbers.ValueKind == JsonValueKind.Object)
        {
            foreach (JsonProperty entry in numbers.EnumerateObject())
                Set(mixed, entry.Name, entry.Value);
        }

        return mixed;
    }

    private static List<string> Names(JsonElement list) => [.. list.EnumerateArray().Select(n => n.GetString()!)];

    private void Set(NamedPose pose, string name, JsonElement value)
    {
        switch (name)
        {
            case "from":
                break;
            case "swap":
                pose.Swap = Names(value);
                break;
            case "show":
                pose.Show = Names(value);
                break;
            case "hide":
                pose.Hide = Names(value);
                break;
            case "hold":
                pose.Hold = value.EnumerateObject().ToDictionary(h => h.Name, h => new NamedPose.HoldOn(
                    h.Value[0].GetString()!, h.Value[1].GetSingle(), h.Value[2].GetSingle(), h.Value.GetArrayLength() > 3 ? h.Value[3].GetSingle() : float.NaN));
                break;
            default:
                if (isJoint(name))
                    pose.Turns[name] = ReadTurn(value);
                break;
        }
    }

    /// <summary>[degrees, x, y, scale x, scale y, opacity]; what is missing is at rest, a missing scale y is scale x.</summary>
    public static Turn ReadTurn(JsonElement numbers)
    {
        float At(int i, float otherwise) => i < numbers.GetArrayLength() ? numbers[i].GetSingle() : otherwise;
        float scale = At(3, 1);
        return new Turn { Degrees = At(0, 0), X = At(1, 0), Y = At(2, 0), ScaleX = scale, ScaleY = At(4, scale), Alpha = At(5, 1) };
    }
}
