namespace Simulation;

public class SkillDataBaseCallOfWild : SkillPassiveDataBase
{
    public SkillDataBaseCallOfWild()
    {
        nameKey = "SKILL_NAME_CALL_OF_WILD";
        descKey = "SKILL_DESC_CALL_OF_WILD";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
