/*
 * Only adds the recharge per tap to the stat totals; the tap itself and any limit on it are not
 * handled here.
 */
namespace Simulation;

/// <summary>Early taps charge the next shower a little.</summary>
public class BuffDataWishful : BuffData
{
    public float durationRecharge;

    public BuffDataWishful(float durationRecharge)
    {
        this.durationRecharge = durationRecharge;
        id = BuffIds.Wishful;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemEarthTapRecharge += durationRecharge;
}
