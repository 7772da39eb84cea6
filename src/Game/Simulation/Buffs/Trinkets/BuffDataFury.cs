/*
 * Holds a decrease with its duration and cooldown, set at construction.
 */
namespace Simulation;

public class BuffDataFury(float decrease, float duration, float cooldown) : BuffData
{
    public float decrease = decrease;
    public float duration = duration;
    public float cooldown = cooldown;
}
