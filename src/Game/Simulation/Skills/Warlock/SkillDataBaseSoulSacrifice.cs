namespace Simulation;

public class SkillDataBaseSoulSacrifice : SkillPassiveDataBase
{
    public SkillDataBaseSoulSacrifice()
    {
        nameKey = "SKILL_NAME_SOULSACRIFACE";
        descKey = "SKILL_DESC_SOULSACRIFACE";
        requiredHeroLevel = 3;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
