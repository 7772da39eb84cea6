namespace Simulation;

public class SkillDataBaseKeenNose : SkillPassiveDataBase
{
    public SkillDataBaseKeenNose()
    {
        nameKey = "SKILL_NAME_KEEN_NOSE";
        descKey = "SKILL_DESC_KEEN_NOSE";
        requiredHeroLevel = 5;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
