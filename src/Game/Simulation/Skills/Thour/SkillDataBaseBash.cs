/*
 * Defines a passive skill that gives the hero's hits a chance to deal extra damage and stun the
 * target, through a permanent BuffDataBash.
 */
namespace Simulation;

public class SkillDataBaseBash : SkillPassiveDataBase
{
    private const float INITIAL_STUN = 0.06f;
    private const float LEVEL_STUN = 0.01f;
    private const float DURATION = 3f;
    private const double INIT_DAMAGE_BONUS = 0.75;
    private const double LEVEL_DAMAGE_BONUS = 0.25;

    public SkillDataBaseBash()
    {
        nameKey = "SKILL_NAME_BASH";
        descKey = "SKILL_DESC_BASH";
        requiredHeroLevel = 3;
        maxLevel = 9;
    }

    /// <summary>
    /// Returns the chance of a bash, not the stun's length, which is fixed at 3 s: 0.06 at level 0,
    /// 0.15 at level 9.
    /// </summary>
    public float GetStun(int level) => LEVEL_STUN * level + INITIAL_STUN;

    /// <summary>
    /// The extra damage only. SetLevel adds 1 because BuffDataBash multiplies the hit, so 0.75 at
    /// level 0 becomes 1.75, and 3 at level 9 becomes 4.
    /// </summary>
    public double GetDamage(int level) => LEVEL_DAMAGE_BONUS * level + INIT_DAMAGE_BONUS;

    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataBash
        {
            id = BuffIds.Bash,
            isPermenant = true,
            chance = GetStun(level),
            damageFactor = GetDamage(level) + 1.0,
            effect = new BuffDataStun { id = BuffIds.Stun6, dur = DURATION },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetStun(level)), withSteps, Percent(LEVEL_STUN)),
        Amount(Percent(GetDamage(level)), withSteps, Percent(LEVEL_DAMAGE_BONUS)),
        Amount(Seconds(DURATION)));
}
