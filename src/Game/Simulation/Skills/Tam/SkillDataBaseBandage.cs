namespace Simulation;

public class SkillDataBaseBandage : SkillPassiveDataBase
{
    private const float HEAL_PERIOD_BASE = 70f;
    private const float HEAL_PERIOD_LEVEL = -2f;
    private const double HEAL_RATIO_BASE = 0.3;
    private const double HEAL_RATIO_LEVEL = 0.03;

    public SkillDataBaseBandage()
    {
        nameKey = "SKILL_NAME_BANDAGE";
        descKey = "SKILL_DESC_BANDAGE";
        requiredHeroLevel = 8;
        maxLevel = 10;
    }

    public float GetHealPeriod(int level) => HEAL_PERIOD_BASE + HEAL_PERIOD_LEVEL * level;

    public double GetHealRatio(int level) => HEAL_RATIO_LEVEL * level + HEAL_RATIO_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataBandage(GetHealPeriod(level), GetHealRatio(level))
        {
            id = BuffIds.Bandage0,
            isPermenant = true,
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(PreciseSeconds(GetHealPeriod(level)), withSteps, PreciseSeconds(HEAL_PERIOD_LEVEL), " ("),
        Amount(Percent(GetHealRatio(level)), withSteps, Percent(HEAL_RATIO_LEVEL)));
}
