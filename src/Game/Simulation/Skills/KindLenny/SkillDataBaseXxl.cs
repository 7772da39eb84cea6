namespace Simulation;

public class SkillDataBaseXxl : SkillPassiveDataBase
{
    private const double INITIAL_MAX_HEALTH = 0.4;
    private const double LEVEL_MAX_HEALTH = 0.2;

    public SkillDataBaseXxl()
    {
        nameKey = "SKILL_NAME_XXL";
        descKey = "SKILL_DESC_XXL";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    public double GetMaxHealthAdd(int level) => INITIAL_MAX_HEALTH + LEVEL_MAX_HEALTH * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataHealthMax
        {
            id = BuffIds.HealthMax,
            isPermenant = true,
            isStackable = true,
            healthMaxAdd = GetMaxHealthAdd(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetMaxHealthAdd(level)), withSteps, Percent(LEVEL_MAX_HEALTH)));
}
