namespace Simulation;

public class SkillEnhancerBaseDistraction : SkillEnhancerBase
{
    public SkillEnhancerBaseDistraction()
    {
        nameKey = "SKILL_NAME_DISTRACTION";
        descKey = "SKILL_DESC_DISTRACTION";
        requiredHeroLevel = 10;
        maxLevel = 6;
    }
}
