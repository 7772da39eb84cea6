/*
 * Raises the heat limit by a flat amount in the shared total, so it sums with other additions
 * there.
 */
namespace Simulation;

/// <summary>Takes more heat.</summary>
public class BuffDataFireResistance : BuffData
{
    public float heatMaxAdd;

    public BuffDataFireResistance(float heatMaxAdd)
    {
        this.heatMaxAdd = heatMaxAdd;
        id = BuffIds.FireResistance;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemHeatMaxAdd += heatMaxAdd;
}
