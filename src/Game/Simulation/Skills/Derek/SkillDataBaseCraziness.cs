namespace Simulation;

public class SkillDataBaseCraziness : SkillPassiveDataBase
{
    public SkillDataBaseCraziness()
    {
        nameKey = "SKILL_NAME_CRAZINESS";
        descKey = "SKILL_DESC_CRAZINESS";
        requiredHeroLevel = 8;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
