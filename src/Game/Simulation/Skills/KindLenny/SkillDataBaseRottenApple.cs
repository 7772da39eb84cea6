/*
 * Builds a permanent passive that marks the units its owner damages, so that they take more damage
 * from then on. The strength of the mark comes from GetDamageAmp.
 */
namespace Simulation;

public class SkillDataBaseRottenApple : SkillPassiveDataBase
{
    private const double INITIAL_AMP = 0.05;
    private const double LEVEL_AMP = 0.035;

    public SkillDataBaseRottenApple()
    {
        nameKey = "SKILL_NAME_ROTTEN_APPLE";
        descKey = "SKILL_DESC_ROTTEN_APPLE";
        requiredHeroLevel = 5;
        maxLevel = 11;
    }

    /// <summary>
    /// The extra share only: 0.05 at level 0, 0.435 at level 11. SetLevel adds 1.0 to get the
    /// multiplier, here 1.435.
    /// </summary>
    public double GetDamageAmp(int level) => INITIAL_AMP + LEVEL_AMP * level;

    /// <summary>
    /// The mark's infinite duration means that no timer ends it.
    /// </summary>
    public override void SetLevel(SkillPassiveData data, int level, List<SkillEnhancer> enhancers) =>
        data.passiveBuff = new BuffDataRottenApple
        {
            id = BuffIds.RottenApple,
            isPermenant = true,
            effect = new BuffDataDefense
            {
                id = BuffIds.Defense4,
                dur = float.PositiveInfinity,
                visuals = BuffData.VISUAL_BIT_OFFSET_DEFENSELESS,
                damageTakenFactor = 1.0 + GetDamageAmp(level),
            },
        };

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamageAmp(level)), withSteps, Percent(LEVEL_AMP)));
}
