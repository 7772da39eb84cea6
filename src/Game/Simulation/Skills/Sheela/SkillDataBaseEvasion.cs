namespace Simulation;

public class SkillDataBaseEvasion : SkillPassiveDataBase
{
    private const double HEALTH_RATIO_MAX = 0.2;
    private const double LEVEL_HEALTH_RATIO = 0.05;
    private const float INITIAL_DODGE_CHANCE = 0.28f;
    private const float LEVEL_DODGE_CHANCE = 0.04f;

    public SkillDataBaseEvasion()
    {
        nameKey = "SKILL_NAME_EVASION";
        descKey = "SKILL_DESC_EVASION";
        requiredHeroLevel = 7;
        maxLevel = 9;
    }

    public double GetHealthRatio(int level) => level * LEVEL_HEALTH_RATIO + HEALTH_RATIO_MAX;

    public float GetDodgeChance(int level) => level * LEVEL_DODGE_CHANCE + INITIAL_DODGE_CHANCE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataEvasion
        {
            id = BuffIds.Evasion,
            isPermenant = true,
            healthRatioMax = GetHealthRatio(level),
            dodgeChanceAdd = GetDodgeChance(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDodgeChance(level)), withSteps, Percent(LEVEL_DODGE_CHANCE)),
        Amount(Percent(GetHealthRatio(level)), withSteps, Percent(LEVEL_HEALTH_RATIO)));
}
