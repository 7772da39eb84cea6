/*
 * Adds its two amounts to the damage factor and totem heat factor when unit totals are built.
 */
namespace Simulation;

public class BuffDataBurningBalls : BuffData
{
    public double damageFactorAdd;
    public float heatFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.damageFactor += damageFactorAdd;
        totEffect.totemHeatFactor += heatFactorAdd;
    }
}
