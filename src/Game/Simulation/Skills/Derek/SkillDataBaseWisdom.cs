/*
 * Raises damage against targets with more than 80% of their health, through a permanent
 * BuffDataDamageUndamaged. The threshold is the same at every level; the bonus from
 * GetDamageFactor is what grows, and Describe shows both.
 */
namespace Simulation;

public class SkillDataBaseWisdom : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_FACTOR = 0.6;
    private const double LEVEL_DAMAGE_ADD = 0.3;
    private const double HEALTH_FACTOR = 0.8;

    public SkillDataBaseWisdom()
    {
        nameKey = "SKILL_NAME_WISDOM";
        descKey = "SKILL_DESC_WISDOM";
        requiredHeroLevel = 6;
        maxLevel = 5;
    }

    /// <summary>
    /// 0.6 at level 0, 5 * 0.3 + 0.6 = 2.1 at level 5, which multiplies the damage by 1 + 2.1 =
    /// 3.1.
    /// </summary>
    public double GetDamageFactor(int level) => level * LEVEL_DAMAGE_ADD + INITIAL_DAMAGE_FACTOR;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDamageUndamaged
        {
            id = BuffIds.DamageUndamaged,
            isPermenant = true,
            healthFactor = HEALTH_FACTOR,
            damageFactor = GetDamageFactor(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageFactor(level)), withSteps, Percent(LEVEL_DAMAGE_ADD)),
        Amount(Percent(HEALTH_FACTOR)));
}
