/*
 * Holds a single increase value, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataFountain(float increase) : BuffData
{
    public float increase = increase;
}
