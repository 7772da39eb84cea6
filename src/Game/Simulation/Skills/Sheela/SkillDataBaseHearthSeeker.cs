namespace Simulation;

public class SkillDataBaseHearthSeeker : SkillPassiveDataBase
{
    private const double INITIAL_HEALTH_RATIO = 0.2;
    private const double LEVEL_HEALTH_RATIO = 0.075;
    private const float CRIT_CHANCE = 0.4f;

    public SkillDataBaseHearthSeeker()
    {
        nameKey = "SKILL_NAME_HEART_SEEKER";
        descKey = "SKILL_DESC_HEART_SEEKER";
        requiredHeroLevel = 9;
        maxLevel = 8;
    }

    public double GetHealthRatioLimit(int level) => level * LEVEL_HEALTH_RATIO + INITIAL_HEALTH_RATIO;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataHeartSeeker
        {
            id = BuffIds.HeartSeeker,
            isPermenant = true,
            critChance = CRIT_CHANCE,
            healthRatioLimit = GetHealthRatioLimit(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(CRIT_CHANCE)),
        Amount(Percent(GetHealthRatioLimit(level)), withSteps, Percent(LEVEL_HEALTH_RATIO)));
}
