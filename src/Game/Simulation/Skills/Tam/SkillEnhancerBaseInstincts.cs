namespace Simulation;

public class SkillEnhancerBaseInstincts : SkillPassiveDataBase
{
    public SkillEnhancerBaseInstincts()
    {
        nameKey = "SKILL_NAME_INSTINCTS";
        descKey = "SKILL_DESC_INSTINCTS";
        requiredHeroLevel = 6;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
