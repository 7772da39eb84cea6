namespace Simulation;

public class SkillDataBaseResilience : SkillPassiveDataBase
{
    public SkillDataBaseResilience()
    {
        nameKey = "SKILL_NAME_RESILIENCE";
        descKey = "SKILL_DESC_RESILIENCE";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
