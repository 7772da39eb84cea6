/*
 * Builds a permanent passive that holds a timed damage buff. BuffDataNicestKiller hands that inner
 * buff to the owner's allies at each kill, so the bonus itself lasts 6 seconds.
 */
namespace Simulation;

public class SkillDataBaseNicestKiller : SkillPassiveDataBase
{
    private const float INITIAL_DURATION = 6f;
    private const double INITIAL_DAMAGE_BONUS = 0.2;
    private const double LEVEL_DAMAGE_BONUS = 0.1;

    public SkillDataBaseNicestKiller()
    {
        nameKey = "SKILL_NAME_NICEST_KILLER";
        descKey = "SKILL_DESC_NICEST_KILLER";
        requiredHeroLevel = 11;
        maxLevel = 10;
    }

    /// <summary>
    /// Level 0 gives 0.2 and level 10 gives 0.2 + 0.1 * 10 = 1.2.
    /// </summary>
    public double GetDamageBonus(int level) => INITIAL_DAMAGE_BONUS + LEVEL_DAMAGE_BONUS * level;

    /// <summary>
    /// The inner buff is marked stackable and has its own id, apart from that of the permanent buff
    /// that hands it out.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataNicestKiller
        {
            id = BuffIds.NicestKiller,
            isPermenant = true,
            effect = new BuffDataDamage
            {
                id = BuffIds.Damage4,
                isStackable = true,
                dur = INITIAL_DURATION,
                damageAdd = GetDamageBonus(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetDamageBonus(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS)),
        Amount(Seconds(INITIAL_DURATION)));
}
