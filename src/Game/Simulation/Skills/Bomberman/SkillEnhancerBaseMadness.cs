namespace Simulation;

public class SkillEnhancerBaseMadness : SkillEnhancerBase
{
    public SkillEnhancerBaseMadness()
    {
        nameKey = "SKILL_NAME_MADNESS";
        descKey = "SKILL_DESC_MADNESS";
        requiredHeroLevel = 9;
        maxLevel = 5;
    }
}
