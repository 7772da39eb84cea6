namespace Simulation;

public class SkillEnhancerBaseFreshMeat : SkillEnhancerBase
{
    public SkillEnhancerBaseFreshMeat()
    {
        nameKey = "SKILL_NAME_FRESH_MEAT";
        descKey = "SKILL_DESC_FRESH_MEAT";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }
}
