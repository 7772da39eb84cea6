/*
 * Adds heatMaxAdd to the totem's maximum heat total when unit totals are built.
 */
namespace Simulation;

public class BuffDataResistance : BuffData
{
    public float heatMaxAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemHeatMaxAdd += heatMaxAdd;
}
