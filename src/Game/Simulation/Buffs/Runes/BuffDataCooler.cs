/*
 * Pairs a cooling factor with a separate one for overcooling, under the id Cooler.
 */
namespace Simulation;

public class BuffDataCooler : BuffData
{
    public float coolFactor;
    public float overCoolFactor;

    public BuffDataCooler(float coolFactor, float overCoolFactor)
    {
        this.coolFactor = coolFactor;
        this.overCoolFactor = overCoolFactor;
        id = BuffIds.Cooler;
    }
}
