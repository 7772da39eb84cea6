namespace Simulation;

public class SkillDataBaseFeedPoor : SkillPassiveDataBase
{
    public SkillDataBaseFeedPoor()
    {
        nameKey = "SKILL_NAME_FEED_THE_POOR";
        descKey = "SKILL_DESC_FEED_THE_POOR";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) => throw new NotImplementedException();
}
