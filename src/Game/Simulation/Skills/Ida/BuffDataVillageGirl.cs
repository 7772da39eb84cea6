/*
 * Adds the same heatMaxAdd to the heat limit factor and the overcool factor, so both grow
 * together.
 */
namespace Simulation;

public class BuffDataVillageGirl : BuffData
{
    public float heatMaxAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.heatMaxFactor += heatMaxAdd;
        totEffect.heatOvercoolFactor += heatMaxAdd;
    }
}
