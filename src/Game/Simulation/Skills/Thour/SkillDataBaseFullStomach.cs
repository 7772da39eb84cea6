/*
 * Defines a passive skill that installs a permanent buff holding a damage bonus that grows with
 * the level and a fixed health threshold.
 */
namespace Simulation;

public class SkillDataBaseFullStomach : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_BONUS = 0.33;
    private const double LEVEL_DAMAGE_BONUS = 0.11;
    private const double MIN_HEALTH_RATIO = 0.8;

    public SkillDataBaseFullStomach()
    {
        nameKey = "SKILL_NAME_FULL_STOMACH";
        descKey = "SKILL_DESC_FULL_STOMACH";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    /// <summary>
    /// Goes from 0.33 at level 0 to 0.99 at level 6, and is stored as an addition without the base
    /// 1.
    /// </summary>
    public double GetDamage(int level) => LEVEL_DAMAGE_BONUS * level + INITIAL_DAMAGE_BONUS;

    /// <summary>
    /// BuffDataFullStomach only holds these two values, so the bonus takes effect where they are
    /// read, not in the buff.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFullStomach
        {
            id = BuffIds.FullStomach,
            isPermenant = true,
            minHealthRatio = MIN_HEALTH_RATIO,
            damageAdd = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS)),
        Amount(Percent(MIN_HEALTH_RATIO)));
}
