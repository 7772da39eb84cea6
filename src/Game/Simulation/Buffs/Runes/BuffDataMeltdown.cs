/*
 * Pairs a damage factor with a cap, both set at construction, under the id Meltdown.
 */
namespace Simulation;

public class BuffDataMeltdown : BuffData
{
    public double damageFactor;
    public double cap;

    public BuffDataMeltdown(double damageFactor, double cap)
    {
        this.damageFactor = damageFactor;
        this.cap = cap;
        id = BuffIds.Meltdown;
    }
}
