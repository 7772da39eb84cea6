namespace Simulation;

public class SkillDataBaseElderness : SkillPassiveDataBase
{
    public SkillDataBaseElderness()
    {
        nameKey = "SKILL_NAME_ELDERNESS";
        descKey = "SKILL_DESC_ELDERNESS";
        requiredHeroLevel = 9;
        maxLevel = 8;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
