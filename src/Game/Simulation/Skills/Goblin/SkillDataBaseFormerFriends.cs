namespace Simulation;

public class SkillDataBaseFormerFriends : SkillPassiveDataBase
{
    public SkillDataBaseFormerFriends()
    {
        nameKey = "SKILL_NAME_FORMER_FRIENDS";
        descKey = "SKILL_DESC_FORMER_FRIENDS";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
