/*
 * Adds attack speed while the owner's health ratio is at or below healthRatioMin, so 0.3 still
 * counts for a 0.3 limit.
 */
namespace Simulation;

public class BuffDataEnrage : BuffData
{
    public double healthRatioMin;
    public float attackSpeedAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.healthRatio <= healthRatioMin)
            totEffect.attackSpeedAdd += attackSpeedAdd;
    }
}
