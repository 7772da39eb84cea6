namespace Simulation;

public class SkillDataBaseForge : SkillPassiveDataBase
{
    public SkillDataBaseForge()
    {
        nameKey = "SKILL_NAME_FORGE";
        descKey = "SKILL_DESC_FORGE";
        requiredHeroLevel = 9;
        maxLevel = 11;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
