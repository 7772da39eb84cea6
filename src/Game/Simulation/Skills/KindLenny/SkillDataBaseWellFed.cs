namespace Simulation;

public class SkillDataBaseWellFed : SkillPassiveDataBase
{
    private const double HEALTH_RATIO = 0.95;
    private const double INITIAL_DAMAGE = 0.5;
    private const double LEVEL_DAMAGE = 0.5;

    public SkillDataBaseWellFed()
    {
        nameKey = "SKILL_NAME_WELL_FED";
        descKey = "SKILL_DESC_WELL_FED";
        requiredHeroLevel = 9;
        maxLevel = 10;
    }

    public double GetDamageAdd(int level) => INITIAL_DAMAGE + LEVEL_DAMAGE * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataWellFed
        {
            id = BuffIds.WellFed,
            isPermenant = true,
            minHealthRatio = HEALTH_RATIO,
            damageAdd = GetDamageAdd(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageAdd(level)), withSteps, Percent(LEVEL_DAMAGE)),
        Amount(Percent(HEALTH_RATIO)));
}
