namespace Simulation;

public class SkillDataBaseExplosiveShots : SkillPassiveDataBase
{
    private const double INIT_DAMAGE = 0.25;
    private const double LEVEL_DAMAGE = 0.25;

    public SkillDataBaseExplosiveShots()
    {
        nameKey = "SKILL_NAME_EXPLOSIVE_SHOTS";
        descKey = "SKILL_DESC_EXPLOSIVE_SHOTS";
        requiredHeroLevel = 7;
        maxLevel = 5;
    }

    public double GetDamage(int level) => level * LEVEL_DAMAGE + INIT_DAMAGE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDamageArea
        {
            id = BuffIds.DamageArea0,
            isPermenant = true,
            isStackable = true,
            damageAdd = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE)));
}
