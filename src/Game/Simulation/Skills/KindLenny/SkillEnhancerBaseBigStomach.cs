namespace Simulation;

public class SkillEnhancerBaseBigStomach : SkillEnhancerBase
{
    private const float INITIAL_DURATION = 4f;
    private const float LEVEL_DURATION = 2f;

    public SkillEnhancerBaseBigStomach()
    {
        nameKey = "SKILL_NAME_BIG_STOMACH";
        descKey = "SKILL_DESC_BIG_STOMACH";
        requiredHeroLevel = 8;
        maxLevel = 5;
    }

    public float GetDuration(int level) => INITIAL_DURATION + LEVEL_DURATION * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_EAT_AN_APPLE")), Amount(Seconds(GetDuration(level)), withSteps, Seconds(LEVEL_DURATION)));
}
