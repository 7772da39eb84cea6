namespace Simulation;

public class SkillDataBaseForgetful : SkillPassiveDataBase
{
    public SkillDataBaseForgetful()
    {
        nameKey = "SKILL_NAME_FORGETFUL";
        descKey = "SKILL_DESC_FORGETFUL";
        requiredHeroLevel = 6;
        maxLevel = 8;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
