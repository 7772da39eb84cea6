/*
 * Speeds up the cooldown of ultimates for heroes who are not dead, on a trigger of 5 dodged
 * attacks.
 */
namespace Simulation;

/// <summary>Ultimates cool down faster.</summary>
public sealed class CharmEffectExtremeImpatience() : CharmEffectData(
    CharmIds.ExtremeImpatience, "CHARM_EXTREME_IMPATIENCE", numPacksRequired: 10, CharmTrigger.DODGE_ATTACKS, CharmNumber.Count(5),
    CharmNumber.Percent(1.8f, perStep: 0.2f),
    CharmNumber.Seconds(7f, perMilestone: 1f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffExtremeImpatience(reduction: Single(0), dur: Single(1));
}

public sealed class CharmBuffExtremeImpatience(float reduction, float dur) : CharmBuff
{
    protected override bool TryActivating()
    {
        // The number goes in bare, 1.8 at base, while CharmBuffEmergencyFlute adds 1 for its own
        // buff type. Keep this in mind when copying between them.
        AddToHeroesNotDead(new BuffDataAccelerateUltiCd { id = BuffIds.UltiCooldown2, dur = dur, skillCooldownFactor = reduction });
        return true;
    }
}
