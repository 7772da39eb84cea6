/*
 * Pairs a damage value with a cap, both doubles, under the id Sharpness.
 */
namespace Simulation;

public class BuffDataSharpness : BuffData
{
    public double damage;
    public double cap;

    public BuffDataSharpness(double damage, double cap)
    {
        this.damage = damage;
        this.cap = cap;
        id = BuffIds.Sharpness;
    }
}
