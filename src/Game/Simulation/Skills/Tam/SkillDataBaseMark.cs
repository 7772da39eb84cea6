namespace Simulation;

public class SkillDataBaseMark : SkillPassiveDataBase
{
    public SkillDataBaseMark()
    {
        nameKey = "SKILL_NAME_MARK";
        descKey = "SKILL_DESC_MARK";
        requiredHeroLevel = 4;
        maxLevel = 8;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
