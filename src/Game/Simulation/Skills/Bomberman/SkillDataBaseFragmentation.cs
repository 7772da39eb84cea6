namespace Simulation;

public class SkillDataBaseFragmentation : SkillPassiveDataBase
{
    public SkillDataBaseFragmentation()
    {
        nameKey = "SKILL_NAME_FRAGMENTATION";
        descKey = "SKILL_DESC_FRAGMENTATION";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
