/*
 * Holds a damage addition and a cooldown, copied from the constructor.
 */
namespace Simulation;

public class BuffDataSpree(double damageAdd, float cooldown) : BuffData
{
    public double damageAdd = damageAdd;
    public float cooldown = cooldown;
}
