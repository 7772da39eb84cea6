namespace Simulation;

public class SkillEnhancerMyPittyTeam : SkillEnhancerBase
{
    public SkillEnhancerMyPittyTeam()
    {
        nameKey = "SKILL_NAME_MY_PITTY_TEAM";
        descKey = "SKILL_DESC_MY_PITTY_TEAM";
        requiredHeroLevel = 11;
        maxLevel = 12;
    }
}
