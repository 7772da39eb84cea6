namespace Simulation;

public class SkillDataBaseCityThief : SkillPassiveDataBase
{
    private const double INITIAL_GOLD = 0.25;
    private const double LEVEL_GOLD = 0.075;

    public SkillDataBaseCityThief()
    {
        nameKey = "SKILL_NAME_CITY_THIEF";
        descKey = "SKILL_DESC_CITY_THIEF";
        requiredHeroLevel = 7;
        maxLevel = 8;
    }

    public double GetGold(int level) => level * LEVEL_GOLD + INITIAL_GOLD;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCityThief { isPermenant = true, goldAdd = GetGold(level) };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetGold(level)), withSteps, Percent(LEVEL_GOLD)));
}
