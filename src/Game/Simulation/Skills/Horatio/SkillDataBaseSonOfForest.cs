/*
 * Grants a permanent buff whose factor, computed by GetDamage, grows with the skill level and is
 * also the percentage in the description.
 */
namespace Simulation;

public class SkillDataBaseSonOfForest : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE_BONUS = 0.02;
    private const double DAMAGE_BONUS_EACH_LEVEL = 0.01;

    public SkillDataBaseSonOfForest()
    {
        nameKey = "SKILL_NAME_FOREST_SON";
        descKey = "SKILL_DESC_FOREST_SON";
        requiredHeroLevel = 5;
        maxLevel = 14;
    }

    /// <summary>
    /// Held as a double, unlike the float bonuses of the other Horatio passives here; level 0 gives
    /// 0.02 and level 8 gives 0.01 * 8 + 0.02 = 0.10.
    /// </summary>
    public double GetDamage(int level) => DAMAGE_BONUS_EACH_LEVEL * level + INITIAL_DAMAGE_BONUS;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDamageTotemInSelfDamage
        {
            id = BuffIds.DamageTotemInSelfDps0,
            isPermenant = true,
            factor = GetDamage(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_BONUS_EACH_LEVEL)));
}
