namespace Simulation;

public class SkillDataBasePoisonedDaggers : SkillPassiveDataBase
{
    public SkillDataBasePoisonedDaggers()
    {
        nameKey = "SKILL_NAME_POISONED_DAGGERS";
        descKey = "SKILL_DESC_POISONED_DAGGERS";
        requiredHeroLevel = 3;
        maxLevel = 7;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
