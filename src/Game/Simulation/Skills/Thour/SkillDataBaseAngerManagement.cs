namespace Simulation;

public class SkillDataBaseAngerManagement : SkillPassiveDataBase
{
    public SkillDataBaseAngerManagement()
    {
        nameKey = "SKILL_NAME_ANGER_MANAGEMENT";
        descKey = "SKILL_DESC_ANGER_MANAGEMENT";
        requiredHeroLevel = 9;
        maxLevel = 2;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
