namespace Simulation;

public class SkillDataBaseAccuracy : SkillPassiveDataBase
{
    public SkillDataBaseAccuracy()
    {
        nameKey = "SKILL_NAME_ACCURACY";
        descKey = "SKILL_DESC_ACCURACY";
        requiredHeroLevel = 3;
        maxLevel = 14;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
