namespace Simulation;

public class SkillEnhancerBaseNotSoFast : SkillEnhancerBase
{
    public SkillEnhancerBaseNotSoFast()
    {
        nameKey = "SKILL_NAME_NOT_SO_FAST";
        descKey = "SKILL_DESC_NOT_SO_FAST";
        requiredHeroLevel = 6;
        maxLevel = 6;
    }
}
