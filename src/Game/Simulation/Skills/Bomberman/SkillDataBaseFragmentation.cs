/*
 * Gives its owner a permanent crit factor bonus that grows with the skill level. GetCritDamage
 * computes the bonus, SetLevel puts it into a new passive buff and Describe prints the same
 * figure, so buff and text agree.
 */
namespace Simulation;

public class SkillDataBaseFragmentation : SkillPassiveDataBase
{
    private const double INIT_CRIT_DAMAGE = 0.4;
    private const double LEVEL_CRIT_DAMAGE = 0.2;

    public SkillDataBaseFragmentation()
    {
        nameKey = "SKILL_NAME_FRAGMENTATION";
        descKey = "SKILL_DESC_FRAGMENTATION";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    /// <summary>
    /// Level 0 gives 0.4 and level 5 gives 5 * 0.2 + 0.4 = 1.4.
    /// </summary>
    public double GetCritDamage(int level) => level * LEVEL_CRIT_DAMAGE + INIT_CRIT_DAMAGE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCritFactor
        {
            id = BuffIds.CritFactor1,
            isPermenant = true,
            isStackable = true,
            critFactorAdd = GetCritDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetCritDamage(level)), withSteps, Percent(LEVEL_CRIT_DAMAGE)));
}
