namespace Simulation;

public class SkillEnhancerMasterShielder : SkillEnhancerBase
{
    public SkillEnhancerMasterShielder()
    {
        nameKey = "SKILL_NAME_MASTER_SHIELDER";
        descKey = "SKILL_DESC_MASTER_SHIELDER";
        requiredHeroLevel = 11;
        maxLevel = 4;
    }
}
