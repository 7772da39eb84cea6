/*
 * Carries one gold factor, set at construction, under the id Zap.
 */
namespace Simulation;

public class BuffDataZap : BuffData
{
    public double goldFactor;

    public BuffDataZap(double goldFactor)
    {
        this.goldFactor = goldFactor;
        id = BuffIds.Zap;
    }
}
