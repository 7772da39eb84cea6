namespace Simulation;

public class SkillDataBaseXxl : SkillPassiveDataBase
{
    public SkillDataBaseXxl()
    {
        nameKey = "SKILL_NAME_XXL";
        descKey = "SKILL_DESC_XXL";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
