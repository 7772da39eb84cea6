/*
 * Raises the critical hit factor of living heroes for some seconds, on a trigger of 5 cast
 * abilities. CreateBuff turns the effect's numbers into a buff, whose single step hands one timed
 * bonus to the heroes.
 */
namespace Simulation;

/// <summary>Stronger critical hits for all heroes.</summary>
public sealed class CharmEffectProfessionalStrike() : CharmEffectData(
    CharmIds.ProfessionalStrike, "CHARM_PROFESSIONAL_STRIKE", numPacksRequired: NEVER, CharmTrigger.ABILITIES_CAST, CharmNumber.Count(5),
    CharmNumber.Percent(0.75f, perStep: 0.25f),
    CharmNumber.Seconds(7f, perMilestone: 2f))
{
    // This one never tells what the next level changes.
    public override string GetDesc(bool showUpgrade) => base.GetDesc(false);

    protected override CharmBuff CreateBuff() => new CharmBuffProfessionalStrike(critFactorIncrease: Single(0), dur: Single(1));
}

public sealed class CharmBuffProfessionalStrike(float critFactorIncrease, float dur) : CharmBuff
{
    /// <summary>
    /// The answer of AddToAliveHeroes is also the answer of the activation, unlike in
    /// CharmBuffPowerOverwhelming, which reports true whatever its helper did.
    /// </summary>
    protected override bool TryActivating() => AddToAliveHeroes(new BuffDataCritFactor
    {
        id = BuffIds.CritFactor5,
        isStackable = true,
        dur = dur,
        visuals = BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE,
        critFactorAdd = critFactorIncrease,
    });
}
