/*
 * Holds a single chance value, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataCritCrit(float chance) : BuffData
{
    public float chance = chance;
}
