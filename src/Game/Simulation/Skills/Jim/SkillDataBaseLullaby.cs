namespace Simulation;

public class SkillDataBaseLullaby : SkillPassiveDataBase
{
    public SkillDataBaseLullaby()
    {
        nameKey = "SKILL_NAME_LULLABY";
        descKey = "SKILL_DESC_LULLABY";
        requiredHeroLevel = 4;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
