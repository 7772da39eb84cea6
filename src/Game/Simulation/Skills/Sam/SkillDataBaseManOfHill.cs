namespace Simulation;

public class SkillDataBaseManOfHill : SkillPassiveDataBase
{
    public SkillDataBaseManOfHill()
    {
        nameKey = "SKILL_NAME_HILL_MAN";
        descKey = "SKILL_DESC_HILL_MAN";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
