namespace Simulation;

public class SkillDataBaseDividedWeFall : SkillPassiveDataBase
{
    public SkillDataBaseDividedWeFall()
    {
        nameKey = "SKILL_NAME_DIVIDED_WE_FALL";
        descKey = "SKILL_DESC_DIVIDED_WE_FALL";
        requiredHeroLevel = 10;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
