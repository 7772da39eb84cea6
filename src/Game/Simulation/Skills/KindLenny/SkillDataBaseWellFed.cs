namespace Simulation;

public class SkillDataBaseWellFed : SkillPassiveDataBase
{
    public SkillDataBaseWellFed()
    {
        nameKey = "SKILL_NAME_WELL_FED";
        descKey = "SKILL_DESC_WELL_FED";
        requiredHeroLevel = 9;
        maxLevel = 10;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
