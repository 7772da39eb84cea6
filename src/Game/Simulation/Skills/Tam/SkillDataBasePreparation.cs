namespace Simulation;

public class SkillDataBasePreparation : SkillPassiveDataBase
{
    public SkillDataBasePreparation()
    {
        nameKey = "SKILL_NAME_PREPERATION";
        descKey = "SKILL_DESC_PREPERATION";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
