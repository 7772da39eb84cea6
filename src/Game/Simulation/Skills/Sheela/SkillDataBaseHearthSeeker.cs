namespace Simulation;

public class SkillDataBaseHearthSeeker : SkillPassiveDataBase
{
    public SkillDataBaseHearthSeeker()
    {
        nameKey = "SKILL_NAME_HEART_SEEKER";
        descKey = "SKILL_DESC_HEART_SEEKER";
        requiredHeroLevel = 9;
        maxLevel = 8;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
