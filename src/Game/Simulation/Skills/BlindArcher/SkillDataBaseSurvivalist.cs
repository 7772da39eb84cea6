namespace Simulation;

public class SkillDataBaseSurvivalist : SkillPassiveDataBase
{
    private const float MISS_CHANCE_INIT = 0.06f;
    private const float MISS_CHANCE_LEVEL = 0.03f;

    public SkillDataBaseSurvivalist()
    {
        nameKey = "SKILL_NAME_SURVIVALIST";
        descKey = "SKILL_DESC_SURVIVALIST";
        requiredHeroLevel = 7;
        maxLevel = 5;
    }

    public float GetMissChance(int level) => MISS_CHANCE_INIT + MISS_CHANCE_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataSurvivalist
        {
            id = BuffIds.Survivalist,
            isPermenant = true,
            missChanceDecrement = GetMissChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetMissChance(level)), withSteps, Percent(MISS_CHANCE_LEVEL)));
}
