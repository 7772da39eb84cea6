namespace Simulation;

public class SkillDataBaseLooseChange : SkillPassiveDataBase
{
    private const float INITIAL_GOLD_CHANCE = 0.05f;
    private const float LEVEL_GOLD_CHANCE = 0.03f;
    private const double INITIAL_GOLD = 0.02;
    private const double LEVEL_GOLD = 0.02;

    public SkillDataBaseLooseChange()
    {
        nameKey = "SKILL_NAME_LOOSE_CHANGE";
        descKey = "SKILL_DESC_LOOSE_CHANGE";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    public double GetGold(int level) => LEVEL_GOLD * level + INITIAL_GOLD;

    public float GetChance(int level) => LEVEL_GOLD_CHANCE * level + INITIAL_GOLD_CHANCE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDropGoldOnDeath
        {
            id = BuffIds.LooseChange,
            isPermenant = true,
            dropGoldFactorAdd = GetGold(level),
            chance = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetChance(level)), withSteps, Percent(LEVEL_GOLD_CHANCE)),
        Amount(Percent(GetGold(level)), withSteps, Percent(LEVEL_GOLD)));
}
