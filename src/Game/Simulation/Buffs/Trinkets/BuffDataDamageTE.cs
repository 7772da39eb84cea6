/*
 * Holds damageAdd, to be set through an initializer since no constructor takes it.
 */
namespace Simulation;

public class BuffDataDamageTE : BuffData
{
    public double damageAdd;
}
