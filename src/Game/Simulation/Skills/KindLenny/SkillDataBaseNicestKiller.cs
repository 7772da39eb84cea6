namespace Simulation;

public class SkillDataBaseNicestKiller : SkillPassiveDataBase
{
    public SkillDataBaseNicestKiller()
    {
        nameKey = "SKILL_NAME_NICEST_KILLER";
        descKey = "SKILL_DESC_NICEST_KILLER";
        requiredHeroLevel = 11;
        maxLevel = 10;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
