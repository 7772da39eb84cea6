namespace Simulation;

public class SkillDataBasePoisonedDaggers : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE = 0.1;
    private const double LEVEL_DAMAGE = 0.1;
    private const float DURATION = 4f;

    public SkillDataBasePoisonedDaggers()
    {
        nameKey = "SKILL_NAME_POISONED_DAGGERS";
        descKey = "SKILL_DESC_POISONED_DAGGERS";
        requiredHeroLevel = 3;
        maxLevel = 7;
    }

    public double GetDamageReduction(int level) => level * LEVEL_DAMAGE + INITIAL_DAMAGE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataPoisonedDaggers
        {
            id = BuffIds.PoisonedDaggers,
            isPermenant = true,
            effect = new BuffDataDamage
            {
                id = BuffIds.Damage6,
                dur = DURATION,
                visuals = BuffData.VISUAL_BIT_OFFSET_DAMAGE_DEC,
                damageAdd = -GetDamageReduction(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageReduction(level)), withSteps, Percent(LEVEL_DAMAGE)),
        Amount(Seconds(DURATION)));
}
