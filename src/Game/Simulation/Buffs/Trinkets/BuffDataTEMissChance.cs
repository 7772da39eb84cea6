/*
 * Wraps one permanent miss-chance buff, built once per instance from the given chance.
 */
namespace Simulation;

public class BuffDataTEMissChance(float chance) : BuffData
{
    public BuffDataMissChanceAdd buffDataMiss = new() { isPermenant = true, missChanceAdd = chance };
}
