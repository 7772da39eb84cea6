/*
 * Holds damageAdd and a stack limit, both zero until set.
 */
namespace Simulation;

public class BuffDataDamageConsecutive : BuffData
{
    public double damageAdd;
    public int maxStack;
}
