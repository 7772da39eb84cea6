namespace Simulation;

public class SkillDataBaseFeelsBetter : SkillPassiveDataBase
{
    private const float SHIELD_GAIN_PERCENTAGE_BASE = 0.06f;
    private const float SHIELD_GAIN_PERCENTAGE_PER_LEVEL = 0.03f;

    public SkillDataBaseFeelsBetter()
    {
        nameKey = "SKILL_NAME_FEELSBETTER";
        descKey = "SKILL_DESC_FEELSBETTER";
        requiredHeroLevel = 8;
        maxLevel = 5;
    }

    public float GetShieldPrecentage(int level) => SHIELD_GAIN_PERCENTAGE_PER_LEVEL * level + SHIELD_GAIN_PERCENTAGE_BASE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataFeelsBetter
        {
            id = BuffIds.FeelsBetter,
            isPermenant = true,
            shieldPercentage = GetShieldPrecentage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetShieldPrecentage(level)), withSteps, Percent(SHIELD_GAIN_PERCENTAGE_PER_LEVEL)));
}
