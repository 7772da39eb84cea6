namespace Simulation;

public class SkillDataBaseFeedPoor : SkillPassiveDataBase
{
    private const double HEAL_INIT = 0.05;
    private const double HEAL_LEVEL = 0.02;
    private const int CONS_COUNT = 4;

    public SkillDataBaseFeedPoor()
    {
        nameKey = "SKILL_NAME_FEED_THE_POOR";
        descKey = "SKILL_DESC_FEED_THE_POOR";
        requiredHeroLevel = 3;
        maxLevel = 4;
    }

    public double GetHeal(int level) => HEAL_INIT + HEAL_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataHealOnConsHit
        {
            id = BuffIds.FeedPoor,
            isPermenant = true,
            consCount = CONS_COUNT,
            healRatio = GetHeal(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(CONS_COUNT.ToString()),
        Amount(Percent(GetHeal(level)), withSteps, Percent(HEAL_LEVEL)));
}
