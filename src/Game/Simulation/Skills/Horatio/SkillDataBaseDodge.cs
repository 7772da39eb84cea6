namespace Simulation;

public class SkillDataBaseDodge : SkillPassiveDataBase
{
    public SkillDataBaseDodge()
    {
        nameKey = "SKILL_NAME_DODGE";
        descKey = "SKILL_DESC_DODGE";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
