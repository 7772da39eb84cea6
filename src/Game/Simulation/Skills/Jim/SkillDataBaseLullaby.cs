/*
 * Builds the permanent buff that takes time off the skill cooldowns of all heroes in the world
 * whenever its owner casts a skill. The amount is in seconds and comes from GetReduction.
 */
namespace Simulation;

public class SkillDataBaseLullaby : SkillPassiveDataBase
{
    private const float REDUCTION_BASE = 1.4f;
    private const float REDUCTION_LEVEL = 0.4f;

    public SkillDataBaseLullaby()
    {
        nameKey = "SKILL_NAME_LULLABY";
        descKey = "SKILL_DESC_LULLABY";
        requiredHeroLevel = 4;
        maxLevel = 9;
    }

    /// <summary>
    /// From 1.4 seconds at level 0 to 9 * 0.4 + 1.4 = 5 seconds at level 9.
    /// </summary>
    public float GetReduction(int level) => level * REDUCTION_LEVEL + REDUCTION_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataLullaby
        {
            id = BuffIds.Lullaby,
            isPermenant = true,
            cooldownReductionAmount = GetReduction(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(PreciseSeconds(GetReduction(level)), withSteps, PreciseSeconds(REDUCTION_LEVEL)));
}
