namespace Simulation;

public class SkillEnhancerWarmerSwarm : SkillEnhancerBase
{
    private const float INITIAL_REDUCTION = 0.15f;
    private const float LEVEL_REDUCTION = 0.03f;

    public SkillEnhancerWarmerSwarm()
    {
        nameKey = "SKILL_NAME_WARMER_SWARM";
        descKey = "SKILL_DESC_WARMER_SWARM";
        requiredHeroLevel = 10;
        maxLevel = 4;
    }

    public float GetRed(int level) => INITIAL_REDUCTION + LEVEL_REDUCTION * level;

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(LM.Get("SKILL_NAME_DEMONIC_SWARM")), Amount(Percent(GetRed(level)), withSteps, Percent(LEVEL_REDUCTION)));
}
