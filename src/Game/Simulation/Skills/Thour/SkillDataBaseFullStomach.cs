namespace Simulation;

public class SkillDataBaseFullStomach : SkillPassiveDataBase
{
    public SkillDataBaseFullStomach()
    {
        nameKey = "SKILL_NAME_FULL_STOMACH";
        descKey = "SKILL_DESC_FULL_STOMACH";
        requiredHeroLevel = 3;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
