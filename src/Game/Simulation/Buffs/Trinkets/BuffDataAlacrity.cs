/*
 * Holds a cooldown reduction and its own cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataAlacrity(float cdReduce, float cooldown) : BuffData
{
    public float cdReduce = cdReduce;
    public float cooldown = cooldown;
    public float timerVisual;
}
