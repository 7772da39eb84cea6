namespace Simulation;

public class SkillEnhancerBaseConstitution : SkillEnhancerBase
{
    public SkillEnhancerBaseConstitution()
    {
        nameKey = "SKILL_NAME_CONSTITUTION";
        descKey = "SKILL_DESC_CONSTITUTION";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }
}
