namespace Simulation;

public class SkillDataBaseTreasureHunter : SkillPassiveDataBase
{
    private const double INITIAL_GOLD = 0.3;
    private const double LEVEL_GOLD = 0.125;

    public SkillDataBaseTreasureHunter()
    {
        nameKey = "SKILL_NAME_TREASURE_HUNTER";
        descKey = "SKILL_DESC_TREASURE_HUNTER";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public double GetGoldFactor(int level) => level * LEVEL_GOLD + INITIAL_GOLD;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataGoldChest
        {
            id = BuffIds.GoldChest,
            isPermenant = true,
            isStackable = true,
            goldFactorAdd = GetGoldFactor(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetGoldFactor(level)), withSteps, Percent(LEVEL_GOLD)));
}
