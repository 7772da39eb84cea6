namespace Simulation;

public class SkillDataBaseTracker : SkillPassiveDataBase
{
    public SkillDataBaseTracker()
    {
        nameKey = "SKILL_NAME_TRACKER";
        descKey = "SKILL_DESC_TRACKER";
        requiredHeroLevel = 7;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
