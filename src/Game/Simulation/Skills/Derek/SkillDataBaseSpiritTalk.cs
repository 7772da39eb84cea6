/*
 * Gives a permanent BuffDataDamageTotemInSelfDamage whose factor grows with the level. SetLevel
 * builds a new buff with the factor from GetDamageBonus, and Describe shows that factor as a
 * percentage with its step per level.
 */
namespace Simulation;

public class SkillDataBaseSpiritTalk : SkillPassiveDataBase
{
    private const double INITIAL_DAMAGE = 0.02;
    private const double LEVEL_DAMAGE = 0.01;

    public SkillDataBaseSpiritTalk()
    {
        nameKey = "SKILL_NAME_SPIRIT_TALK";
        descKey = "SKILL_DESC_SPIRIT_TALK";
        requiredHeroLevel = 3;
        maxLevel = 10;
    }

    /// <summary>
    /// 0.02 at level 0, 10 * 0.01 + 0.02 = 0.12 at level 10.
    /// </summary>
    public double GetDamageBonus(int level) => level * LEVEL_DAMAGE + INITIAL_DAMAGE;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataDamageTotemInSelfDamage
        {
            id = BuffIds.DamageTotemInSelfDps1,
            isPermenant = true,
            factor = GetDamageBonus(level),
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamageBonus(level)), withSteps, Percent(LEVEL_DAMAGE)));
}
