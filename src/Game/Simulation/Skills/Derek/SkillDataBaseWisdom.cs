namespace Simulation;

public class SkillDataBaseWisdom : SkillPassiveDataBase
{
    public SkillDataBaseWisdom()
    {
        nameKey = "SKILL_NAME_WISDOM";
        descKey = "SKILL_DESC_WISDOM";
        requiredHeroLevel = 6;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
