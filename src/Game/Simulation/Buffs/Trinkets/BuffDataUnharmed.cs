/*
 * Holds a damage ratio and a cooldown, copied from the constructor.
 */
namespace Simulation;

public class BuffDataUnharmed(double damageRatio, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float cooldown = cooldown;
}
