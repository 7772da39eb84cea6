namespace Simulation;

public class SkillDataBaseBlindNotDeaf : SkillPassiveDataBase
{
    private const double DAMAGE_INIT = 0.3;
    private const double DAMAGE_LEVEL = 0.16;

    public SkillDataBaseBlindNotDeaf()
    {
        nameKey = "SKILL_NAME_NOT_DEAF";
        descKey = "SKILL_DESC_NOT_DEAF";
        requiredHeroLevel = 5;
        maxLevel = 6;
    }

    public double GetDamage(int level) => DAMAGE_INIT + DAMAGE_LEVEL * level;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataBlindNotDeaf
        {
            id = BuffIds.BlindNotDeaf,
            isPermenant = true,
            damageFactorAdd = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)));
}
