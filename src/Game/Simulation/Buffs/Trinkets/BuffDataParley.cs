/*
 * Holds a damage reduction and a cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataParley(double damageReduce, float cooldown) : BuffData
{
    public double damageReduce = damageReduce;
    public float cooldown = cooldown;
    public float timerVisual;
}
