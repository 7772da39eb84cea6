/*
 * Holds a single skill power factor, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataPoweredSkill(double skillPowerFactor) : BuffData
{
    public double skillPowerFactor = skillPowerFactor;
}
