namespace Simulation;

public class SkillDataBaseBigGuy : SkillPassiveDataBase
{
    public SkillDataBaseBigGuy()
    {
        nameKey = "SKILL_NAME_BIG_GUY";
        descKey = "SKILL_DESC_BIG_GUY";
        requiredHeroLevel = 11;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
