/*
 * Adds to the factor of critical damage in the stat totals; the chance of a critical hit stays as
 * it is.
 */
namespace Simulation;

/// <summary>Critical hits do more damage.</summary>
public class BuffDataMagma : BuffData
{
    public double critFactor;

    public BuffDataMagma(double critFactor)
    {
        this.critFactor = critFactor;
        id = BuffIds.Magma;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.critFactorAdd += critFactor;
}
