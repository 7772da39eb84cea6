/*
 * Supplies the cooldown cut for SkillDataBaseThunderSomething, which sums GetReduction over its
 * enhancers and multiplies its cooldown by what remains.
 */
namespace Simulation;

public class SkillEnhancerBaseRapidThunder : SkillEnhancerBase
{
    private const float INITIAL_REDUCTION = 0.2f;
    private const float LEVEL_REDUCTION = 0.1f;

    public SkillEnhancerBaseRapidThunder()
    {
        nameKey = "SKILL_NAME_RAPID_THUNDER";
        descKey = "SKILL_DESC_RAPID_THUNDER";
        requiredHeroLevel = 11;
        maxLevel = 4;
    }

    /// <summary>
    /// 0.2 at level 0 and 0.6 at level 4, turning 180 s into 144 s or 72 s.
    /// </summary>
    public float GetReduction(int level) => INITIAL_REDUCTION + LEVEL_REDUCTION * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_THUNDER_SOMETHING")), Amount(Percent(GetReduction(level)), withSteps, Percent(LEVEL_REDUCTION)));
}
