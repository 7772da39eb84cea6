namespace Simulation;

public class SkillDataBaseCityThief : SkillPassiveDataBase
{
    public SkillDataBaseCityThief()
    {
        nameKey = "SKILL_NAME_CITY_THIEF";
        descKey = "SKILL_DESC_CITY_THIEF";
        requiredHeroLevel = 7;
        maxLevel = 8;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
