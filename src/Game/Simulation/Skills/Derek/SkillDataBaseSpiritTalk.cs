namespace Simulation;

public class SkillDataBaseSpiritTalk : SkillPassiveDataBase
{
    public SkillDataBaseSpiritTalk()
    {
        nameKey = "SKILL_NAME_SPIRIT_TALK";
        descKey = "SKILL_DESC_SPIRIT_TALK";
        requiredHeroLevel = 3;
        maxLevel = 10;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
