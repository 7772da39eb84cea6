namespace Simulation;

public class SkillDataBaseTradeSecret : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_FACTOR = 1;
    private const double LEVEL_DAMAGE_FACTOR = 0.25;

    public SkillDataBaseTradeSecret()
    {
        nameKey = "SKILL_NAME_TRADE_SECRET";
        descKey = "SKILL_DESC_TRADE_SECRET";
        requiredHeroLevel = 2;
        maxLevel = 4;
    }

    public double GetDamageFactor(int level) => LEVEL_DAMAGE_FACTOR * level + INITIAL_DAMAGE_FACTOR;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataAlliesDamageChest
        {
            id = BuffIds.DamageChest2,
            isPermenant = true,
            effect = new BuffDataDamageChest { isPermenant = true, damageAdd = GetDamageFactor(level) },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamageFactor(level)), withSteps, Percent(LEVEL_DAMAGE_FACTOR)));
}
