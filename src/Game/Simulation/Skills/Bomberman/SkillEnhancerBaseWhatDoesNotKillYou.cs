namespace Simulation;

public class SkillEnhancerBaseWhatDoesNotKillYou : SkillEnhancerBase
{
    public SkillEnhancerBaseWhatDoesNotKillYou()
    {
        nameKey = "SKILL_NAME_BUT_MAYBE";
        descKey = "SKILL_DESC_BUT_MAYBE";
        requiredHeroLevel = 6;
        maxLevel = 5;
    }
}
