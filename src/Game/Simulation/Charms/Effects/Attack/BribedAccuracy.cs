/*
 * Raises the critical chance of the living heroes for a while after 60 collected gold pieces. The
 * effect class works out the numbers for the charm's level and the buff applies them. From the
 * first level to the fifteenth the chance added grows from 0.27 to 0.6 and the duration from 5 to
 * 8 seconds.
 */
namespace Simulation;

/// <summary>More critical hits for all heroes.</summary>
public sealed class CharmEffectBribedAccuracy() : CharmEffectData(
    CharmIds.BribedAccuracy, "CHARM_BRIBED_ACCURACY", numPacksRequired: 25, CharmTrigger.COLLECT_GOLD_PIECES, CharmNumber.Count(60),
    CharmNumber.Percent(0.27f, perStep: 0.03f),
    CharmNumber.Seconds(5f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffBribedAccuracy(critChanceIncrease: Single(0), dur: Single(1));
}

public sealed class CharmBuffBribedAccuracy(float critChanceIncrease, float dur) : CharmBuff
{
    /// <summary>
    /// The charge is spent even when AddToAliveHeroes finds nobody.
    /// </summary>
    protected override bool TryActivating()
    {
        AddToAliveHeroes(new BuffDataCritChance
        {
            id = BuffIds.CritChance6,
            isStackable = true,
            dur = dur,
            visuals = BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE,
            critChanceAdd = critChanceIncrease,
        });
        return true;
    }
}
