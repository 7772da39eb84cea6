namespace Simulation;

public class SkillDataBaseLetThemCome : SkillPassiveDataBase
{
    public SkillDataBaseLetThemCome()
    {
        nameKey = "SKILL_NAME_LET_THEM_COME";
        descKey = "SKILL_DESC_LET_THEM_COME";
        requiredHeroLevel = 13;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
