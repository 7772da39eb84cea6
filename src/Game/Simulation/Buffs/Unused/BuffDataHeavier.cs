/*
 * Trades a higher damage factor for a change in the totem's charge requirement, both added to the
 * unit totals.
 */
namespace Simulation;

public class BuffDataHeavier : BuffData
{
    public double damageFactorAdd;
    public int chargeReqAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.damageFactor += damageFactorAdd;
        totEffect.totemChargeReqAdd += chargeReqAdd;
    }
}
