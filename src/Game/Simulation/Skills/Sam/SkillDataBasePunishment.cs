namespace Simulation;

public class SkillDataBasePunishment : SkillPassiveDataBase
{
    public SkillDataBasePunishment()
    {
        nameKey = "SKILL_NAME_PUNISHMENT";
        descKey = "SKILL_DESC_PUNISHMENT";
        requiredHeroLevel = 5;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
