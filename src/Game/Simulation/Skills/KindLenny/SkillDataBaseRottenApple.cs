namespace Simulation;

public class SkillDataBaseRottenApple : SkillPassiveDataBase
{
    public SkillDataBaseRottenApple()
    {
        nameKey = "SKILL_NAME_ROTTEN_APPLE";
        descKey = "SKILL_DESC_ROTTEN_APPLE";
        requiredHeroLevel = 5;
        maxLevel = 11;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
