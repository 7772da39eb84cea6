/*
 * Raises the damage factor while the owner's health ratio is at or above the minimum, rechecked on
 * each ApplyStats call.
 */
namespace Simulation;

public class BuffDataWellFed : BuffData
{
    public double minHealthRatio;
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.healthRatio >= minHealthRatio)
            totEffect.damageFactor += damageAdd;
    }
}
