/*
 * Holds a single defense value, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataProtectedShield(double defense) : BuffData
{
    public double defense = defense;
}
