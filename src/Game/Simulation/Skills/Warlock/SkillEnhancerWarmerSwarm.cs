namespace Simulation;

public class SkillEnhancerWarmerSwarm : SkillEnhancerBase
{
    public SkillEnhancerWarmerSwarm()
    {
        nameKey = "SKILL_NAME_WARMER_SWARM";
        descKey = "SKILL_DESC_WARMER_SWARM";
        requiredHeroLevel = 10;
        maxLevel = 4;
    }
}
