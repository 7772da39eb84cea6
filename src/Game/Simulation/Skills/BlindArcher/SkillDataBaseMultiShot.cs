namespace Simulation;

public class SkillDataBaseMultiShot : SkillPassiveDataBase
{
    public SkillDataBaseMultiShot()
    {
        nameKey = "SKILL_NAME_MULTI_SHOT";
        descKey = "SKILL_DESC_MULTI_SHOT";
        requiredHeroLevel = 9;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
