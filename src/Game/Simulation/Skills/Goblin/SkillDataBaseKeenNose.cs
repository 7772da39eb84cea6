namespace Simulation;

public class SkillDataBaseKeenNose : SkillPassiveDataBase
{
    private const float CHANCE_INIT = 0.1f;
    private const float CHANCE_LEVEL = 0.1f;

    public SkillDataBaseKeenNose()
    {
        nameKey = "SKILL_NAME_KEEN_NOSE";
        descKey = "SKILL_DESC_KEEN_NOSE";
        requiredHeroLevel = 5;
        maxLevel = 5;
    }

    public float GetChance(int level) => CHANCE_INIT + CHANCE_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTracker
        {
            id = BuffIds.KeenNose,
            isPermenant = true,
            chestChanceAdd = GetChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetChance(level)), withSteps, Percent(CHANCE_LEVEL)));
}
