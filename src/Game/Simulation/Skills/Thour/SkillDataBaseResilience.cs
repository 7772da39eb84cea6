/*
 * Defines a passive skill whose permanent BuffDataResilience makes upgrades cheaper with hits
 * taken, up to a cap.
 */
namespace Simulation;

public class SkillDataBaseResilience : SkillPassiveDataBase
{
    private const double INITIAL_REDUCTION = 0.001;
    private const double LEVEL_REDUCTION = 0.001;
    private const double INITIAL_MAX = 0.23;
    private const double LEVEL_MAX = 0.03;

    public SkillDataBaseResilience()
    {
        nameKey = "SKILL_NAME_RESILIENCE";
        descKey = "SKILL_DESC_RESILIENCE";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    /// <summary>
    /// A fraction of the cost per hit, from 0.001 at level 0 to 0.005 at level 4.
    /// </summary>
    public double GetCostDecPerHit(int level) => LEVEL_REDUCTION * level + INITIAL_REDUCTION;

    /// <summary>
    /// The cap rises more slowly than the gain per hit, from 0.23 to 0.35, so it is reached in
    /// about 230 hits at level 0 but about 70 at level 4.
    /// </summary>
    public double GetCostDecMax(int level) => LEVEL_MAX * level + INITIAL_MAX;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataResilience
        {
            id = BuffIds.Resilience,
            isPermenant = true,
            costDecPerHit = GetCostDecPerHit(level),
            costDecMax = GetCostDecMax(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetCostDecPerHit(level)), withSteps, Percent(LEVEL_REDUCTION)),
        Amount(Percent(GetCostDecMax(level)), withSteps, Percent(LEVEL_MAX)));
}
