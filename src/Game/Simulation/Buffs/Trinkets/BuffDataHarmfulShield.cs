/*
 * Holds a single damage addition, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataHarmfulShield(double damageAdd) : BuffData
{
    public double damageAdd = damageAdd;
}
