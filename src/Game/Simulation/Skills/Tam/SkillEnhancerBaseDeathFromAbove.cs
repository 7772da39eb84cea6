namespace Simulation;

public class SkillEnhancerBaseDeathFromAbove : SkillEnhancerBase
{
    public SkillEnhancerBaseDeathFromAbove()
    {
        nameKey = "SKILL_NAME_DEATH_FROM_ABOVE";
        descKey = "SKILL_DESC_DEATH_FROM_ABOVE";
        requiredHeroLevel = 9;
        maxLevel = 9;
    }
}
