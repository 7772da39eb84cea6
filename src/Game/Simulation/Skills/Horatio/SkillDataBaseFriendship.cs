namespace Simulation;

public class SkillDataBaseFriendship : SkillPassiveDataBase
{
    public SkillDataBaseFriendship()
    {
        nameKey = "SKILL_NAME_FRIENDSHIP";
        descKey = "SKILL_DESC_FRIENDSHIP";
        requiredHeroLevel = 8;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
