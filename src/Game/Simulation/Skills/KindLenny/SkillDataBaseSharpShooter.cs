namespace Simulation;

public class SkillDataBaseSharpShooter : SkillPassiveDataBase
{
    private const double INITIAL_CRIT_DAMAGE = 0.5;
    private const double LEVEL_CRIT_DAMAGE = 0.25;

    public SkillDataBaseSharpShooter()
    {
        nameKey = "SKILL_NAME_SHARP_SHOOTER";
        descKey = "SKILL_DESC_SHARP_SHOOTER";
        requiredHeroLevel = 3;
        maxLevel = 5;
    }

    public double GetCritDamage(int level) => INITIAL_CRIT_DAMAGE + LEVEL_CRIT_DAMAGE * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataCritFactor
        {
            id = BuffIds.CritFactor2,
            isPermenant = true,
            critFactorAdd = GetCritDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetCritDamage(level)), withSteps, Percent(LEVEL_CRIT_DAMAGE)));
}
