namespace Simulation;

public class SkillDataBaseSurvivalist : SkillPassiveDataBase
{
    public SkillDataBaseSurvivalist()
    {
        nameKey = "SKILL_NAME_SURVIVALIST";
        descKey = "SKILL_DESC_SURVIVALIST";
        requiredHeroLevel = 7;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
