namespace Simulation;

public class SkillDataBaseCollectScraps : SkillPassiveDataBase
{
    public SkillDataBaseCollectScraps()
    {
        nameKey = "SKILL_NAME_COLLECT_SCRAPS";
        descKey = "SKILL_DESC_COLLECT_SCRAPS";
        requiredHeroLevel = 11;
        maxLevel = 7;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
