namespace Simulation;

public class SkillDataBaseSonOfWind : SkillPassiveDataBase
{
    public SkillDataBaseSonOfWind()
    {
        nameKey = "SKILL_NAME_SON_OF_THE_WIND";
        descKey = "SKILL_DESC_SON_OF_THE_WIND";
        requiredHeroLevel = 5;
        maxLevel = 7;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
