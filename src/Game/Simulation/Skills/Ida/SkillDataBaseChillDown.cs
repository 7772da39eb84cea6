namespace Simulation;

public class SkillDataBaseChillDown : SkillPassiveDataBase
{
    public SkillDataBaseChillDown()
    {
        nameKey = "SKILL_NAME_CHILL_DOWN";
        descKey = "SKILL_DESC_CHILL_DOWN";
        requiredHeroLevel = 8;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
