namespace Simulation;

public partial class Simulator
{
    /// <summary>How many more runes the shown world's ring could wear right now.</summary>
    public int GetNumAvailableToWearRunes()
    {
        if (activeWorld.totem == null)
            return 0;
        TotemDataBase totem = activeWorld.totem.GetData().GetDataBase();
        int unworn = 0;
        for (int i = 0; i < boughtRunes.Count; i++)
        {
            if (boughtRunes[i].belongsTo == totem && !IsRuneWorn(boughtRunes[i]))
                unworn++;
        }

        return Math.Max(0, Math.Min(unworn, NUM_RUNES_WORN_MAX - wornRunes[totem.id].Count));
    }

    public List<Rune> GetBoughtRunes() => boughtRunes;
    public Dictionary<string, List<Rune>> GetWornRunes() => wornRunes;

    public Dictionary<string, List<Rune>> GetAllTotemBoughtRunes()
    {
        var runes = new Dictionary<string, List<Rune>>();
        foreach (TotemDataBase totem in allTotems)
            runes.Add(totem.id, boughtRunes.FindAll(rune => rune.belongsTo == totem));
        return runes;
    }

    public bool IsRuneBought(Rune rune) => boughtRunes.Contains(rune);
    public bool IsRuneRewardedFromUnlocks(Rune rune) => rewardedRunes.Contains(rune);
    public bool IsRuneWorn(Rune rune) => wornRunes[rune.belongsTo.id].Contains(rune);

    // What an unlock will give never drops from a pack.
    private bool IsRuneBuyable(Rune rune) => !IsRuneBought(rune) && !IsRuneRewardedFromUnlocks(rune);
    private bool CanRuneDrop(Rune rune) => IsRuneBuyable(rune) && IsTotemUnlocked(rune.belongsTo.id);

    public bool CanAnyRuneDropFromLootpack() => CanRunesDrop(1);
    public List<Rune> GetAllBuyableRunes() => allRunes.FindAll(IsRuneBuyable);

    /// <summary>Whether packs have at least as many runes left to give. The shop asks at every step.</summary>
    public bool CanRunesDrop(int count)
    {
        for (int i = 0; i < allRunes.Count && count > 0; i++)
        {
            if (CanRuneDrop(allRunes[i]))
                count--;
        }

        return count <= 0;
    }

    public List<Rune> GetRunes(TotemDataBase totem) => allRunes.FindAll(rune => rune.belongsTo == totem);
    public List<Rune> GetWornRunes(TotemDataBase totem) => wornRunes[totem.id];

    /// <summary>In the order of <see cref="allRunes"/>.</summary>
    public List<Rune> GetBoughtRunes(TotemDataBase totem) => allRunes.FindAll(rune => rune.belongsTo == totem && IsRuneBought(rune));

    public bool CanUseRune(Rune rune) =>
        wornRunes[rune.belongsTo.id].Count < NUM_RUNES_WORN_MAX && IsRuneBought(rune) && !IsRuneWorn(rune);

    public void TryUseRune(Rune rune)
    {
        if (CanUseRune(rune))
            TryUpdateRunes(rune.belongsTo, [.. wornRunes[rune.belongsTo.id], rune]);
    }

    public bool CanRemoveRune(Rune rune) => IsRuneBought(rune) && IsRuneWorn(rune);

    public void TryRemoveRune(Rune rune)
    {
        if (CanRemoveRune(rune))
            TryUpdateRunes(rune.belongsTo, wornRunes[rune.belongsTo.id].FindAll(worn => worn != rune));
    }

    public void TryUpdateRunes(TotemDataBase totem, List<Rune> runes)
    {
        if (runes.Count > NUM_RUNES_WORN_MAX)
            throw new ArgumentException("Cant equip this many runes");
        wornRunes[totem.id] = runes;
        activeWorld.shouldSoftSave = true;
        foreach (World world in allWorlds)
        {
            if (world.totem != null && world.totem.GetData().GetDataBase() == totem)
            {
                world.totem.RefreshRunes(runes);
                break;
            }
        }
    }

    public void AddRune(Rune rune)
    {
        boughtRunes.Add(rune);
        PlayerStats.OnRuneBought(boughtRunes.Count);
    }

    /// <summary>A draw weighted by the runes' chances.</summary>
    public Rune SelectRandomRune(List<Rune> candidates)
    {
        float sum = 0f;
        foreach (Rune rune in candidates)
            sum += rune.lootpackChance;
        float r = GameMath.GetRandomFloat(0f, sum, GameMath.RandType.Lootpack);
        foreach (Rune rune in candidates)
        {
            r -= rune.lootpackChance;
            if (r <= 0f)
                return rune;
        }

        Rune best = candidates[0];
        for (int i = candidates.Count - 1; i > 0; i--)
        {
            if (candidates[i].lootpackChance > best.lootpackChance)
                best = candidates[i];
        }

        return best;
    }
}
