namespace Simulation;

public class SkillEnhancerBaseEverlastingSpin : SkillEnhancerBase
{
    public SkillEnhancerBaseEverlastingSpin()
    {
        nameKey = "SKILL_NAME_EVERLAST";
        descKey = "SKILL_DESC_EVERLAST";
        requiredHeroLevel = 9;
        maxLevel = 6;
    }
}
