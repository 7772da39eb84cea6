namespace Simulation;

public class SkillEnhancerBaseHeroism : SkillEnhancerBase
{
    public SkillEnhancerBaseHeroism()
    {
        nameKey = "SKILL_NAME_HEROISM";
        descKey = "SKILL_DESC_HEROISM";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }
}
