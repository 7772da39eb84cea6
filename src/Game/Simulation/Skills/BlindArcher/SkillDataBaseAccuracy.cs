namespace Simulation;

public class SkillDataBaseAccuracy : SkillPassiveDataBase
{
    private const double DAMAGE_INIT = 0.3;
    private const double DAMAGE_LEVEL = 0.2;

    public SkillDataBaseAccuracy()
    {
        nameKey = "SKILL_NAME_ACCURACY";
        descKey = "SKILL_DESC_ACCURACY";
        requiredHeroLevel = 3;
        maxLevel = 14;
    }

    public double GetDamage(int level) => DAMAGE_INIT + DAMAGE_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataAccuracy
        {
            id = BuffIds.Accuracy,
            isPermenant = true,
            damageFactorAdd = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)));
}
