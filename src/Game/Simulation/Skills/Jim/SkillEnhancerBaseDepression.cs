namespace Simulation;

public class SkillEnhancerBaseDepression : SkillEnhancerBase
{
    public SkillEnhancerBaseDepression()
    {
        nameKey = "SKILL_NAME_DEPRESSION";
        descKey = "SKILL_DESC_DEPRESSION";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }
}
