/*
 * Holds a gold factor, zero until the creator assigns it.
 */
namespace Simulation;

public class BuffDataTEExtraLoot : BuffData
{
    public double goldFactor;
}
