using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Core;
using Engine.Drawing;
using Engine.Rigs;
using Engine.Sound;
using Render;

namespace Workbench;

/// <summary>
/// Counts what the code names and the assets lack. A text in the code that ends early ("icons/gear#gear.") counts as found
/// when any name begins with it, the end of a text's key or of an icon's name ("TRINKET_PACK") when any ends with it.
/// </summary>
internal static partial class MissingAssets
{
    /// <summary>Seven levels, pyjama, rare and epic; heroes begin with a copy of the first.</summary>
    private static readonly (string Figure, int Looks)[] numbersOfLooks =
    [
        .. "Horatio Thour Ida KindLenny Derek Sheela Bomberman Sam BlindArcher Jim Tam Warlock Goblin BombermanFirework SmartProjectileSheela"
            .Split(' ').Select(name => (name, 11)),
        .. "BombermanExplosion GreenAppleExplosion SamBottleExplosion HiltExcalibur SmartProjectileLenny SmartProjectileGoblin SmartProjectileBoomer SmartProjectileFireCracker SmartProjectileSamBottle"
            .Split(' ').Select(name => (name, 10)),
        ("WarlockSwarm", 2),
    ];

    public static int Print()
    {
        string[] named = [.. NamedInCode.TextsOf(typeof(Main).Assembly).Concat(NamedInCode.TextsOf(typeof(Picture).Assembly)).Distinct()];
        var missing = new List<string>();
        missing.AddRange(Lacking(named.Where(n => PictureName().IsMatch(n)), Pictures.Names).Select(n => "picture " + n));
        missing.AddRange(LackingTexts(named));

        // Asking for the pictures of every look is enough for the look-up to note what it lacks.
        foreach (string name in Rigs.Names)
        {
            foreach (Skin skin in Rigs.Get(name).AllSkins)
                _ = skin.Pictures;
        }

        missing.AddRange(LackingLooks());
        missing.AddRange(Pictures.Missing.Select(p => "picture " + p));
        missing.AddRange(Rigs.Missing.Select(r => "figure " + r));
        foreach (FieldInfo slot in typeof(SoundArchieve).GetFields(BindingFlags.Public | BindingFlags.Instance))
            Sounds.FindAll(slot.Name);
        missing.AddRange(Sounds.Missing.Select(s => "sound " + s));
        foreach (string line in missing)
            Console.WriteLine(line);
        Console.WriteLine($"{missing.Count} missing");
        return missing.Count == 0 ? 0 : 1;
    }

    /// <summary>The battle's kinds look up their animations when they are first used; looks are chosen by name or by position.</summary>
    private static IEnumerable<string> LackingLooks()
    {
        foreach (Type kind in typeof(SpineAnim).Assembly.GetTypes().Where(t => t.BaseType == typeof(SpineAnim)))
        {
            RuntimeHelpers.RunClassConstructor(kind.TypeHandle);
            FieldInfo[] fields = kind.GetFields(BindingFlags.Public | BindingFlags.Static);
            var figure = (RigData)fields.First(f => f.FieldType == typeof(RigData)).GetValue(null)!;
            foreach (string skin in fields.Where(f => f.FieldType == typeof(string[])).SelectMany(f => (string[])f.GetValue(null)!))
            {
                if (figure.FindSkin(skin) < 0)
                    yield return $"skin {skin} of {figure.Name}";
            }
        }

        foreach ((string figure, int looks) in numbersOfLooks)
        {
            if (Rigs.Get(figure).AllSkins.Count < looks)
                yield return $"skins of {figure}: {looks} wanted";
        }
    }

    [GeneratedRegex("^(icons|screens|effects|places|heroes|enemies)/[a-z0-9-]+(#.*)?$")]
    private static partial Regex PictureName();

    [GeneratedRegex("^[A-Z][A-Z0-9]*(_[A-Z0-9]+)+_?$")]
    private static partial Regex TextKey();

    private static IEnumerable<string> Lacking(IEnumerable<string> wanted, IReadOnlyCollection<string> known) =>
        wanted.Where(w => !known.Any(k => k.StartsWith(w, StringComparison.Ordinal)));

    /// <summary>
    /// What a language lacks and another one has; then what the code names and none has. There, text keys are told from
    /// other names by their first word, which they share with known keys.
    /// </summary>
    private static IEnumerable<string> LackingTexts(string[] named)
    {
        string folder = Path.Combine(AppContext.BaseDirectory, "assets", "texts");
        var languages = Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal).ToDictionary(
            file => Path.GetFileName(file),
            file => Newtonsoft.Json.Linq.JObject.Parse(File.ReadAllText(file)).Properties().Select(p => p.Name).ToHashSet());
        string[] keys = [.. languages.Values.SelectMany(known => known).Distinct()];
        foreach ((string file, HashSet<string> known) in languages)
        {
            foreach (string key in keys.Where(key => !known.Contains(key)))
                yield return $"text {key} in {file}";
        }

        string[] icons = [.. Pictures.Names.Where(p => p.StartsWith("icons/", StringComparison.Ordinal))];
        var families = keys.Select(k => k.Split('_')[0]).ToHashSet();
        string[] wanted = [.. named.Where(n => TextKey().IsMatch(n) && families.Contains(n.Split('_')[0])
            && !keys.Any(k => k.Contains("_" + n, StringComparison.Ordinal))
            && !icons.Any(p => p.EndsWith(n, StringComparison.Ordinal)))];
        foreach (string key in Lacking(wanted, keys))
            yield return $"text {key}";
    }
}
