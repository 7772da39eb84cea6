/*
 * Builds a permanent buff that cuts the damage heroes take, as long as all allies of its owner are
 * alive.
 */
namespace Simulation;

public class SkillDataBaseTogetherWeStand : SkillPassiveDataBase
{
    private const float REDUCTION_BASE = 0.04f;
    private const float REDUCTION_LEVEL = 0.02f;

    public SkillDataBaseTogetherWeStand()
    {
        nameKey = "SKILL_NAME_TOGETHER_WE_STAND";
        descKey = "SKILL_DESC_TOGETHER_WE_STAND";
        requiredHeroLevel = 12;
        maxLevel = 8;
    }

    /// <summary>
    /// The share removed: 0.04 at level 0, 0.2 at level 8. SetLevel turns it into a multiplier, so
    /// level 8 stores 1.0 - 0.2 = 0.8.
    /// </summary>
    public float GetReduction(int level) => level * REDUCTION_LEVEL + REDUCTION_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataTogetherWeStand
        {
            id = BuffIds.TogetherWeStand,
            isPermenant = true,
            damageTakenFactor = 1.0 - GetReduction(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetReduction(level)), withSteps, Percent(REDUCTION_LEVEL)));
}
