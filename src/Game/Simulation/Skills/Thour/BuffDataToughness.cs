/*
 * Scales the damage taken while the owner's health ratio is at or below the threshold; above it,
 * nothing changes.
 */
namespace Simulation;

public class BuffDataToughness : BuffData
{
    public double healthRatioReqMax;
    public double damageTakenFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.healthRatio <= healthRatioReqMax)
            totEffect.damageTakenFactor *= damageTakenFactor;
    }
}
