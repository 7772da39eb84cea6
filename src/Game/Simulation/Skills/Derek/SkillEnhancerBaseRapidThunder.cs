namespace Simulation;

public class SkillEnhancerBaseRapidThunder : SkillEnhancerBase
{
    public SkillEnhancerBaseRapidThunder()
    {
        nameKey = "SKILL_NAME_RAPID_THUNDER";
        descKey = "SKILL_DESC_RAPID_THUNDER";
        requiredHeroLevel = 11;
        maxLevel = 4;
    }
}
