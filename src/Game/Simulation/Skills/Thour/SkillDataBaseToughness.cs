/*
 * Defines a passive skill whose permanent BuffDataToughness reduces damage taken while the hero's
 * health is low enough.
 */
namespace Simulation;

public class SkillDataBaseToughness : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_RED = 0.24;
    private const double LEVEL_DAMAGE_RED = 0.08;
    private const double HEALTH_RATIO = 0.6;
    private const double LEVEL_HEALTH_RATIO = 0.05;

    public SkillDataBaseToughness()
    {
        nameKey = "SKILL_NAME_TOUGHNESS";
        descKey = "SKILL_DESC_TOUGHNESS";
        requiredHeroLevel = 5;
        maxLevel = 7;
    }

    /// <summary>
    /// The share removed, from 0.24 at level 0 to 0.80 at level 7. The buff gets 1 minus this, so
    /// 0.76 down to 0.2; a share above 1 would make the multiplier negative.
    /// </summary>
    public double GetDef(int level) => LEVEL_DAMAGE_RED * level + INITIAL_DAMAGE_RED;

    /// <summary>
    /// A higher level widens the range in which the reduction works: health at or below 0.6 at
    /// level 0, and 0.95 at level 7.
    /// </summary>
    public double GetHealthRatio(int level) => LEVEL_HEALTH_RATIO * level + HEALTH_RATIO;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataToughness
        {
            id = BuffIds.Toughness,
            isPermenant = true,
            healthRatioReqMax = GetHealthRatio(level),
            damageTakenFactor = 1.0 - GetDef(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDef(level)), withSteps, Percent(LEVEL_DAMAGE_RED)),
        Amount(Percent(GetHealthRatio(level)), withSteps, Percent(LEVEL_HEALTH_RATIO)));
}
