/*
 * Holds a trigger count and shield amount; hitCount starts at zero.
 */
namespace Simulation;

public class BuffDataOffenceDeffence(int triggerCount, float shieldAmount) : BuffData
{
    public int triggerCount = triggerCount;
    public float shieldAmount = shieldAmount;
    public int hitCount;
}
