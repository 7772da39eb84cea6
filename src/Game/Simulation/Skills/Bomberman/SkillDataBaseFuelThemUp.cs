namespace Simulation;

public class SkillDataBaseFuelThemUp : SkillPassiveDataBase
{
    public SkillDataBaseFuelThemUp()
    {
        nameKey = "SKILL_NAME_FUEL_THEM_UP";
        descKey = "SKILL_DESC_FUEL_THEM_UP";
        requiredHeroLevel = 11;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
