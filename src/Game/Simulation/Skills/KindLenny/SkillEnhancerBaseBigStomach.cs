namespace Simulation;

public class SkillEnhancerBaseBigStomach : SkillEnhancerBase
{
    public SkillEnhancerBaseBigStomach()
    {
        nameKey = "SKILL_NAME_BIG_STOMACH";
        descKey = "SKILL_DESC_BIG_STOMACH";
        requiredHeroLevel = 8;
        maxLevel = 5;
    }
}
