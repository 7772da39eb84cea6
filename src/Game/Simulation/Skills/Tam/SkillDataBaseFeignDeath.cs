/*
 * Defines a passive skill whose permanent buff carries a fixed health ratio and an immunity, with
 * the immunity's length and recurrence both worked out from the level.
 */
namespace Simulation;

public class SkillDataBaseFeignDeath : SkillPassiveDataBase
{
    private const double HEALTH_RATIO_BASE = 0.2;
    private const float IMMUNITY_TIME_BASE = 11f;
    private const float IMMUNITY_TIME_LEVEL = 1f;
    private const float IMMUNITY_PERIOD_BASE = 125f;
    private const float IMMUNITY_PERIOD_LEVEL = 5f;

    public SkillDataBaseFeignDeath()
    {
        nameKey = "SKILL_NAME_FEIGN_DEATH";
        descKey = "SKILL_DESC_FEIGN_DEATH";
        requiredHeroLevel = 13;
        maxLevel = 9;
    }

    public float GetImmunityTime(int level) => IMMUNITY_TIME_LEVEL * level + IMMUNITY_TIME_BASE;

    /// <summary>
    /// The period shrinks as the level grows, from 125 s at level 0 to 80 s at level 9, while the
    /// immunity itself lengthens from 11 s to 20 s.
    /// </summary>
    public float GetImmunityPeriod(int level) => level * -IMMUNITY_PERIOD_LEVEL + IMMUNITY_PERIOD_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFeignDeath
        {
            id = BuffIds.FeignDeath,
            isPermenant = true,
            healthRatio = HEALTH_RATIO_BASE,
            immunityDuration = GetImmunityTime(level),
            immunityOnceEveryPeriod = GetImmunityPeriod(level),
        };

    /// <summary>
    /// The period's step constant is positive but the getter subtracts it, so " (-" is passed to
    /// show that step as a decrease.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(HEALTH_RATIO_BASE)),
        Amount(PreciseSeconds(GetImmunityTime(level)), withSteps, PreciseSeconds(IMMUNITY_TIME_LEVEL)),
        Amount(PreciseSeconds(GetImmunityPeriod(level)), withSteps, PreciseSeconds(IMMUNITY_PERIOD_LEVEL), " (-"));
}
