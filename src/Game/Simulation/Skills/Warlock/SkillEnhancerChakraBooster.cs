namespace Simulation;

public class SkillEnhancerChakraBooster : SkillEnhancerBase
{
    private const int INITIAL_TIMES = 1;
    private const int LEVEL_TIMES = 1;

    public SkillEnhancerChakraBooster()
    {
        nameKey = "SKILL_NAME_CHAKRA_BOOSTER";
        descKey = "SKILL_DESC_CHAKRA_BOOSTER";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }

    public int GetCount(int level) => INITIAL_TIMES + LEVEL_TIMES * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_DEMONIC_SWARM")), Amount(GetCount(level).ToString(), withSteps, LEVEL_TIMES.ToString()));
}
