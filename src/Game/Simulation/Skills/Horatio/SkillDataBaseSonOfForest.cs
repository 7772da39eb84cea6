namespace Simulation;

public class SkillDataBaseSonOfForest : SkillPassiveDataBase
{
    public SkillDataBaseSonOfForest()
    {
        nameKey = "SKILL_NAME_FOREST_SON";
        descKey = "SKILL_DESC_FOREST_SON";
        requiredHeroLevel = 5;
        maxLevel = 14;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
