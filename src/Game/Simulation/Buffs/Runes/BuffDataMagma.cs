/*
 * Carries one critical-hit factor, set at construction, under the id Magma.
 */
namespace Simulation;

public class BuffDataMagma : BuffData
{
    public double critFactor;

    public BuffDataMagma(double critFactor)
    {
        this.critFactor = critFactor;
        id = BuffIds.Magma;
    }
}
