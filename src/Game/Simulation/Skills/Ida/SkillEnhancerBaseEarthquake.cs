namespace Simulation;

public class SkillEnhancerBaseEarthquake : SkillEnhancerBase
{
    public SkillEnhancerBaseEarthquake()
    {
        nameKey = "SKILL_NAME_EARTHQUAKE";
        descKey = "SKILL_DESC_EARTHQUAKE";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }
}
