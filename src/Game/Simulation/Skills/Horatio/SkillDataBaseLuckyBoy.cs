namespace Simulation;

public class SkillDataBaseLuckyBoy : SkillPassiveDataBase
{
    public SkillDataBaseLuckyBoy()
    {
        nameKey = "SKILL_NAME_LUCKY_BOY";
        descKey = "SKILL_DESC_LUCKY_BOY";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
