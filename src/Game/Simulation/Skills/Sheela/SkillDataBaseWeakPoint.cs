namespace Simulation;

public class SkillDataBaseWeakPoint : SkillPassiveDataBase
{
    public SkillDataBaseWeakPoint()
    {
        nameKey = "SKILL_NAME_WEAK_POINT";
        descKey = "SKILL_DESC_WEAK_POINT";
        requiredHeroLevel = 11;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
