using Engine.Host;

namespace SaveLoad;

public static partial class SaveLoadManager
{
    /// <summary>
    /// Takes out the artifacts and trinkets that this build does not know or that are damaged, and renumbers whatever
    /// names them by position. Called before a record is restored; true when something was lost.
    /// </summary>
    public static bool RemoveUnknownItems(SaveData data)
    {
        var artifactPositions = RemoveUnknown(data.artifacts, IsKnown, "artifact");
        if (artifactPositions is not null)
        {
            data.artifactForcedDisableds = [.. Renumber(data.artifactForcedDisableds, artifactPositions)];
            data.artifactsPinned = [.. Renumber(data.artifactsPinned, artifactPositions)];
        }
        var trinketPositions = RemoveUnknown(data.trinkets, IsKnown, "trinket");
        if (trinketPositions is not null && data.heroTrinkets is { } worn)
        {
            data.heroTrinkets = worn.Where(entry => trinketPositions.ContainsKey(entry.Value))
                .ToDictionary(entry => entry.Key, entry => trinketPositions[entry.Value]);
        }
        return artifactPositions is not null || trinketPositions is not null;
    }

    private static IEnumerable<int> Renumber(IEnumerable<int>? positions, Dictionary<int, int> newPositions) =>
        (positions ?? []).Where(newPositions.ContainsKey).Select(position => newPositions[position]);

    /// <summary>New positions by old ones, or null when everything stays.</summary>
    private static Dictionary<int, int>? RemoveUnknown<T>(List<T>? records, Func<T, bool> isKnown, string name)
    {
        if (records is null || records.TrueForAll(record => isKnown(record)))
            return null;
        var newPositions = new Dictionary<int, int>();
        var kept = new List<T>();
        for (var i = 0; i < records.Count; i++)
        {
            if (isKnown(records[i]))
            {
                newPositions.Add(i, kept.Count);
                kept.Add(records[i]);
            }
            else
            {
                Log.Warning($"The save's {name} {i} is unknown and left out.");
            }
        }
        records.Clear();
        records.AddRange(kept);
        return newPositions;
    }

    private static bool IsKnown(ArtifactSerializable? record) =>
        record is { effectTypes: not null, amounts: not null }
        && record.amounts.Count >= record.effectTypes.Count
        && record.effectTypes.TrueForAll(code => code >= 1 && code <= artifactEffectKinds.Length)
        && record.amounts.TrueForAll(double.IsFinite);

    private static bool IsKnown(TrinketSerializable? record) =>
        record is { effects: not null, levels: not null }
        && record.levels.Count >= record.effects.Count
        && record.effects.TrueForAll(trinketEffects.Has)
        && record.levels.TrueForAll(level => level >= 0)
        && trinketRequirements.Has(record.req)
        && double.IsFinite(record.progress);
}
