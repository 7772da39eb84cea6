namespace Simulation;

public class SkillDataBaseConcussion : SkillPassiveDataBase
{
    public SkillDataBaseConcussion()
    {
        nameKey = "SKILL_NAME_CONCUSSION";
        descKey = "SKILL_DESC_CONCUSSION";
        requiredHeroLevel = 3;
        maxLevel = 10;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
