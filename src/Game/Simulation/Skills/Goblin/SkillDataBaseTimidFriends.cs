namespace Simulation;

public class SkillDataBaseTimidFriends : SkillPassiveDataBase
{
    public SkillDataBaseTimidFriends()
    {
        nameKey = "SKILL_NAME_TIMIDFRIENDS";
        descKey = "SKILL_DESC_TIMIDFRIENDS";
        requiredHeroLevel = 9;
        maxLevel = 12;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
