namespace Simulation;

public class SkillDataBaseFeelsBetter : SkillPassiveDataBase
{
    public SkillDataBaseFeelsBetter()
    {
        nameKey = "SKILL_NAME_FEELSBETTER";
        descKey = "SKILL_DESC_FEELSBETTER";
        requiredHeroLevel = 8;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
