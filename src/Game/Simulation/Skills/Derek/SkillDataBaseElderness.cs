/*
 * Lowers upgrade costs through a permanent BuffDataUpgradeCostReduce, which multiplies the cost
 * factor by 1 minus the ratio from GetReductionRatio. Describe prints the ratio itself.
 */
namespace Simulation;

public class SkillDataBaseElderness : SkillPassiveDataBase
{
    private const double INITIAL_COST_REDUCTION = 0.1;
    private const double LEVEL_COST_REDUCTION = 0.05;

    public SkillDataBaseElderness()
    {
        nameKey = "SKILL_NAME_ELDERNESS";
        descKey = "SKILL_DESC_ELDERNESS";
        requiredHeroLevel = 9;
        maxLevel = 8;
    }

    /// <summary>
    /// Level 8 gives 8 * 0.05 + 0.1 = 0.5, half the cost; a ratio of 1 would bring the cost to
    /// zero.
    /// </summary>
    public double GetReductionRatio(int level) => level * LEVEL_COST_REDUCTION + INITIAL_COST_REDUCTION;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataUpgradeCostReduce
        {
            id = BuffIds.UpgradeCostReduce0,
            isPermenant = true,
            reductionRatio = GetReductionRatio(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetReductionRatio(level)), withSteps, Percent(LEVEL_COST_REDUCTION)));
}
