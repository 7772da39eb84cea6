/*
 * Holds a single damage factor addition, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataDirtyFighter(double damageFactorAdd) : BuffData
{
    public double damageFactorAdd = damageFactorAdd;
}
