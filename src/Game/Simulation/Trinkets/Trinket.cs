namespace Simulation;

/// <summary>A piece of jewellery with up to three effects that a hero wears.</summary>
public partial class Trinket
{
    private static readonly double[] RARITY_VALUES = [20, 40, 60, 80, 100, 150];

    /// <summary>At most one of each group.</summary>
    public List<TrinketEffect> effects;

    public TrinketUpgradeReq req;

    public Trinket(List<TrinketEffect> effects, TrinketUpgradeReq req)
    {
        this.effects = effects;
        this.req = req;
        OnLevelChanged();
    }

    public int GetTotalLevel()
    {
        int total = 0;
        for (int i = 0; i < effects.Count; i++)
            total += effects[i].level;
        return total;
    }

    public bool IsCapped()
    {
        int max = 0;
        for (int i = 0; i < effects.Count; i++)
            max += effects[i].GetMaxLevel();
        return GetTotalLevel() >= max;
    }

    public TrinketEffect? GetTrinketEffectToUpgrade() => GetTrinketEffectIndexToUpgrade() is >= 0 and int index ? effects[index] : null;

    /// <summary>The lowest effect that can still rise, the first of equal ones; -1 when none can.</summary>
    public int GetTrinketEffectIndexToUpgrade()
    {
        int index = -1;
        for (int i = 0; i < effects.Count; i++)
        {
            if (effects[i].level < effects[i].GetMaxLevel() && (index < 0 || effects[i].level < effects[index].level))
                index = i;
        }

        return index;
    }

    public void OnLevelChanged() => req.req = req.GetLevelReq(GetTotalLevel());

    /// <summary>In scraps, for a trinket of this total level.</summary>
    public double GetUpgradeCost(int level) => Math.Min(25 * (level / 2 + 1), 1000);

    /// <summary>Most of the scraps that went into it, and some for its rarity.</summary>
    public double GetDestroyReward()
    {
        double spent = 0;
        int level = GetTotalLevel();
        for (int i = 0; i < level; i++)
            spent += GetUpgradeCost(i);
        return 0.9 * spent + RARITY_VALUES[GetRarity()];
    }

    public double GetDestroyCostCredits() => GetTotalLevel() + 10;

    public int GetRarity()
    {
        int rarity = 0;
        for (int i = 0; i < effects.Count; i++)
            rarity = Math.Max(rarity, effects[i].GetRarity());
        return rarity;
    }

    public string GetDesc() => string.Join('\n', effects.Select(effect => effect.GetDesc(false, -1)));
    public string GetDescFirst() => string.Join('\n', effects.Select(effect => effect.GetDesc(false, 0)));
    public string GetDescFirstWithoutColor() => string.Join("\n\n", effects.Select(effect => effect.GetDescFirstWithoutColor()));

    /// <summary>What shows above the wearer while the trinket works.</summary>
    public SpriteHandle? GetRenderSprite() =>
        effects.Find(effect => effect.GetGroup() == TrinketEffectGroup.SPECIAL)?.GetSprites()[0];
}
