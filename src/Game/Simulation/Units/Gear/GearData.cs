namespace Simulation;

/// <summary>A gear definition: three per hero, one for each universal bonus.</summary>
public class GearData
{
    public enum UniversalBonusType
    {
        GOLD = 0,
        HEALTH = 1,
        DAMAGE = 2,
    }

    /// <summary>Gear levels 0 to 5.</summary>
    public const int NUM_LEVELS = 6;

    public UniversalBonusType universalBonusType;
    public HeroDataBase belongsTo;
    public SkillTreeNode skillToLevelUp;
    public string nameKey;

    public string GetId() => "gear." + belongsTo.id + "." + (int)universalBonusType;
}
