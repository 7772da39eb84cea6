namespace Simulation;

public class SkillEnhancerBaseBargainer : SkillEnhancerBase
{
    private const float INITIAL_REDUCTION = 2f;
    private const float LEVEL_REDUCTION = 1.5f;

    public SkillEnhancerBaseBargainer()
    {
        nameKey = "SKILL_NAME_BARGAINER";
        descKey = "SKILL_DESC_BARGAINER";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    public float GetReduction(int level) => INITIAL_REDUCTION + LEVEL_REDUCTION * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_NEGOTIATE")), Amount(PreciseSeconds(GetReduction(level)), withSteps, LEVEL_REDUCTION.ToString()));
}
