/*
 * Defines a passive skill that installs a permanent buff built from a duration and a damage
 * multiplier, both set by the level.
 */
namespace Simulation;

public class SkillDataBasePreparation : SkillPassiveDataBase
{
    private const float DUR_BASE = 6f;
    private const float DUR_LEVEL = 1f;
    private const double DMG_FACTOR_BASE = 0.2;
    private const double DMG_FACTOR_LEVEL = 0.05;

    public SkillDataBasePreparation()
    {
        nameKey = "SKILL_NAME_PREPERATION";
        descKey = "SKILL_DESC_PREPERATION";
        requiredHeroLevel = 7;
        maxLevel = 4;
    }

    /// <summary>
    /// Runs from 6 s at level 0 to 10 s at level 4.
    /// </summary>
    public float GetDuration(int level) => DUR_BASE + DUR_LEVEL * level;

    /// <summary>The share by which the damage taken falls.</summary>
    public double GetDamageTakenFactor(int level) => DMG_FACTOR_LEVEL * level + DMG_FACTOR_BASE;

    /// <summary>
    /// The buff takes the share of damage that remains, not the share removed: a reduction of 0.2
    /// at level 0 is passed as 0.8, and 0.4 at level 4 as 0.6. Describe shows the reduction.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataPreparation(GetDuration(level), 1 - GetDamageTakenFactor(level))
        {
            id = BuffIds.Preparation,
            isPermenant = true,
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(PreciseSeconds(GetDuration(level)), withSteps, PreciseSeconds(DUR_LEVEL)),
        Amount(Percent(GetDamageTakenFactor(level)), withSteps, Percent(DMG_FACTOR_LEVEL)));
}
