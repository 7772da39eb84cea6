namespace Simulation;

public class SkillDataBaseRecycle : SkillPassiveDataBase
{
    public SkillDataBaseRecycle()
    {
        nameKey = "SKILL_NAME_RECYCLE";
        descKey = "SKILL_DESC_RECYCLE";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
