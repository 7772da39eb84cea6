namespace Simulation;

public class SkillEnhancerBaseBargainer : SkillEnhancerBase
{
    public SkillEnhancerBaseBargainer()
    {
        nameKey = "SKILL_NAME_BARGAINER";
        descKey = "SKILL_DESC_BARGAINER";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }
}
