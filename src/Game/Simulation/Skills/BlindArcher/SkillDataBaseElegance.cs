namespace Simulation;

public class SkillDataBaseElegance : SkillPassiveDataBase
{
    public SkillDataBaseElegance()
    {
        nameKey = "SKILL_NAME_ELEGANCE";
        descKey = "SKILL_DESC_ELEGANCE";
        requiredHeroLevel = 5;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
