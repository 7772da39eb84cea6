namespace Simulation;

public class SkillEnhancerBaseTricks : SkillEnhancerBase
{
    public SkillEnhancerBaseTricks()
    {
        nameKey = "SKILL_NAME_TRICKS";
        descKey = "SKILL_DESC_TRICKS";
        requiredHeroLevel = 3;
        maxLevel = 9;
    }
}
