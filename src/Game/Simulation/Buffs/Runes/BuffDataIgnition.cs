/*
 * Pairs a damage increase with a heat increase, both floats, under the id Ignition.
 */
namespace Simulation;

public class BuffDataIgnition : BuffData
{
    public float damageInc;
    public float heatInc;

    public BuffDataIgnition(float damageInc, float heatInc)
    {
        this.damageInc = damageInc;
        this.heatInc = heatInc;
        id = BuffIds.Ignition;
    }
}
