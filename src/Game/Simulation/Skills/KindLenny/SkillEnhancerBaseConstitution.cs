namespace Simulation;

public class SkillEnhancerBaseConstitution : SkillEnhancerBase
{
    private const int INITIAL_TIMES = 4;
    private const int LEVEL_TIMES = 2;

    public SkillEnhancerBaseConstitution()
    {
        nameKey = "SKILL_NAME_CONSTITUTION";
        descKey = "SKILL_DESC_CONSTITUTION";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }

    public int GetCount(int level) => INITIAL_TIMES + LEVEL_TIMES * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_MINI_CANNON")), Amount(GetCount(level).ToString(), withSteps, LEVEL_TIMES.ToString()));
}
