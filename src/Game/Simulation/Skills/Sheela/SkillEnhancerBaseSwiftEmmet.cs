namespace Simulation;

public class SkillEnhancerBaseSwiftEmmet : SkillEnhancerBase
{
    private const float INITIAL_RED = 15f;
    private const float LEVEL_RED = 15f;

    public SkillEnhancerBaseSwiftEmmet()
    {
        nameKey = "SKILL_NAME_SWIFT_EMMET";
        descKey = "SKILL_DESC_SWIFT_EMMET";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    public float GetDuration(int level) => INITIAL_RED + LEVEL_RED * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_RUN_EMMET_RUN")), Amount(Seconds(GetDuration(level)), withSteps, Seconds(LEVEL_RED)));
}
