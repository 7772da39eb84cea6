namespace Simulation;

public class SkillDataBaseBlindNotDeaf : SkillPassiveDataBase
{
    public SkillDataBaseBlindNotDeaf()
    {
        nameKey = "SKILL_NAME_NOT_DEAF";
        descKey = "SKILL_DESC_NOT_DEAF";
        requiredHeroLevel = 5;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
