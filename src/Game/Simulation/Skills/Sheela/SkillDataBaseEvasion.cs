namespace Simulation;

public class SkillDataBaseEvasion : SkillPassiveDataBase
{
    public SkillDataBaseEvasion()
    {
        nameKey = "SKILL_NAME_EVASION";
        descKey = "SKILL_DESC_EVASION";
        requiredHeroLevel = 7;
        maxLevel = 9;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
