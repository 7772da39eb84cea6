namespace Simulation;

/// <summary>A gear that the player owns.</summary>
public class Gear(GearData data, int level)
{
    public GearData data = data;
    public int level = level;

    public string GetId() => data.GetId();

    public Gear GetCopy() => new(data, level);

    public bool IsMaxLevel() => level >= GearData.NUM_LEVELS - 1;

    public int GetSkillLevelIncAmount() => level + 1;

    /// <summary>A number of skill levels, despite the name.</summary>
    public int GetSkillBonusPercent(int addLevel) => addLevel + GetSkillLevelIncAmount();

    public string SkillBonusPercentString(int addLevel) => "+" + GetSkillBonusPercent(addLevel);

    public string SkillBonusString() => LM.Get(data.skillToLevelUp.nameKey) + LM.Get("S_COLON");

    public double GetUniversalBonusPercent(UniversalTotalBonus universalTotalBonus, int addLevel) => Simulator.GEAR_EFFICIENCY[level + addLevel];

    /// <summary>Empty past the last level.</summary>
    public string UniversalBonusPercentString(UniversalTotalBonus universalTotalBonus, int addLevel)
    {
        double percent = GetUniversalBonusPercent(universalTotalBonus, addLevel);
        return percent < 0 ? "" : "+" + GameMath.GetPercentString(percent * 0.01, false);
    }

    public string UniversalBonusString() => LM.Get(data.universalBonusType switch
    {
        GearData.UniversalBonusType.GOLD => "GEAR_BONUS_GOLD",
        GearData.UniversalBonusType.HEALTH => "GEAR_BONUS_HEALTH",
        GearData.UniversalBonusType.DAMAGE => "GEAR_BONUS_DAMAGE",
        _ => throw new NotImplementedException("No text for the gear bonus " + data.universalBonusType),
    });
}
