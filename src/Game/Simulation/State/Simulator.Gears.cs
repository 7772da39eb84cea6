using Engine.Host;

namespace Simulation;

public partial class Simulator
{
    private const double GEAR_WEIGHT_OWNED = 1.0;
    private const double GEAR_WEIGHT_NEW = 2.5;

    /// <summary>Draws one gear of a pack: new, a better one of a kind the player owns, or scraps for a lesser one.</summary>
    /// <returns>The gear as drawn, apart from the one the player owns.</returns>
    public Gear AddRandomGear(int minLevel, bool isForFirstBoughtHero, List<GearData>? toExclude)
    {
        List<GearData> candidates = isForFirstBoughtHero
            ? allGears.FindAll(gear => gear.belongsTo.id == activeWorld.heroes[0].GetId())
            : [.. allGears];
        if (toExclude != null)
        {
            foreach (GearData gear in toExclude)
                candidates.Remove(gear);
        }

        if (candidates.Count == 0)
            candidates.Add(allGears[0]);
        int level = RandomGearLevel(minLevel);
        GearData drawn = PickGear(candidates);
        var change = new GearChange { data = drawn, level = level, levelOld = -1 };
        Gear? owned = boughtGears.Find(gear => gear.data == drawn);
        if (owned == null)
        {
            boughtGears.Add(new Gear(drawn, level));
            Log.Message("New gear: " + drawn.nameKey + " level " + level);
            OnGearsChanged();
        }
        else
        {
            change.levelOld = owned.level;
            if (owned.level < level)
            {
                owned.level = level;
                OnGearsChanged();
                Log.Message(drawn.nameKey + " leveled up to " + level);
            }
            else
            {
                change.scraps = GEAR_CONVERT_TO_SCRAP_AMOUNTS[level];
                scraps.Increment(change.scraps);
                Log.Message(drawn.nameKey + " converted to " + change.scraps + " scraps.");
            }
        }

        lootDropGearChanges?.Add(change);
        return new Gear(drawn, level);
    }

    private GearData PickGear(List<GearData> candidates)
    {
        double sum = 0;
        foreach (GearData gear in candidates)
            sum += GetGearWeight(gear);
        double r = GameMath.GetRandomDouble(0, 1, GameMath.RandType.Lootpack) * sum;
        double total = 0;
        foreach (GearData gear in candidates)
        {
            total += GetGearWeight(gear);
            if (total >= r)
                return gear;
        }

        return candidates[0];
    }

    private double GetGearWeight(GearData data) =>
        boughtGears.Exists(gear => gear.data == data) ? GEAR_WEIGHT_OWNED : GEAR_WEIGHT_NEW;

    public int RandomGearLevel(int minLevel)
    {
        int level = minLevel;
        float[] chances = PlayfabManager.titleData.gearLevelUpgradeChances;
        while (level is >= 0 and <= 4 && GameMath.GetProbabilityOutcome(chances[level], GameMath.RandType.Lootpack))
            level++;
        return level;
    }

    public void TryUpgradeGear(Gear gear)
    {
        if (!CanUpgradeGear(gear))
            return;
        scraps.Decrement(GetGearPrice(gear));
        gear.level++;
        OnGearsChanged();
        activeWorld.shouldSave = true;
        PlayfabManager.SendPlayerEvent("gear_upgrade", new() { ["id"] = gear.GetId(), ["new_level"] = gear.level }, this, true);
        TutorialManager.UpgradedGear();
    }

    public bool CanUpgradeGear(Gear gear) => !gear.IsMaxLevel() && scraps.CanAfford(GetGearPrice(gear));
    public double GetGearPrice(Gear gear) => GEAR_LEVEL_UP_COSTS[gear.level];
    public List<Gear> GetBoughtGears() => boughtGears;

    public List<Gear> GetHeroBoughtGears(Hero hero) => GetHeroBoughtGears(hero.GetData().GetDataBase());
    public List<Gear> GetHeroBoughtGears(HeroDataBase heroDataBase) => boughtGears.FindAll(gear => gear.data.belongsTo == heroDataBase);
    public List<GearData> GetHeroGears(HeroDataBase heroDataBase) => allGears.FindAll(gear => gear.belongsTo == heroDataBase);

    public Dictionary<string, int> GetHeroNumBoughtGears()
    {
        var counts = new Dictionary<string, int>();
        foreach (HeroDataBase hero in allHeroes)
            counts.Add(hero.id, 0);
        foreach (Gear gear in boughtGears)
            counts[gear.data.belongsTo.id]++;
        return counts;
    }

    /// <summary>How far an owned gear raises the skill: its level counted from 1, or 0 without one.</summary>
    public int GetSkillEnhancerGearLevel(SkillTreeNode skill)
    {
        for (int i = 0; i < boughtGears.Count; i++)
        {
            if (boughtGears[i].data.skillToLevelUp?.GetType() == skill.GetType())
                return boughtGears[i].level + 1;
        }

        return 0;
    }

    public Dictionary<string, List<Gear>> GetAllHeroesBoughtGearsCopy()
    {
        var copies = new Dictionary<string, List<Gear>>();
        foreach (HeroDataBase hero in allHeroes)
            copies.Add(hero.id, []);
        foreach (Gear gear in boughtGears)
            copies[gear.data.belongsTo.id].Add(gear.GetCopy());
        return copies;
    }
}
