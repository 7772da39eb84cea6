namespace Simulation;

public class SkillDataBaseParanoia : SkillPassiveDataBase
{
    public SkillDataBaseParanoia()
    {
        nameKey = "SKILL_NAME_PARANOIA";
        descKey = "SKILL_DESC_PARANOIA";
        requiredHeroLevel = 8;
        maxLevel = 6;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
