namespace Simulation;

public class SkillDataBaseBash : SkillPassiveDataBase
{
    public SkillDataBaseBash()
    {
        nameKey = "SKILL_NAME_BASH";
        descKey = "SKILL_DESC_BASH";
        requiredHeroLevel = 3;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
