namespace Simulation;

public class SkillEnhancerBaseFreshMeat : SkillEnhancerBase
{
    private const float INITIAL_REDUCTION = 10f;
    private const float LEVEL_REDUCTION = 10f;

    public SkillEnhancerBaseFreshMeat()
    {
        nameKey = "SKILL_NAME_FRESH_MEAT";
        descKey = "SKILL_DESC_FRESH_MEAT";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }

    public float GetRed(int level) => INITIAL_REDUCTION + LEVEL_REDUCTION * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_LUNCH_TIME")), Amount(Seconds(GetRed(level)), withSteps, Seconds(LEVEL_REDUCTION)));
}
