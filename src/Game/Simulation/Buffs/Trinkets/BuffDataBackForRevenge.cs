/*
 * Holds a cooldown given at construction and a timerVisual starting at zero.
 */
namespace Simulation;

public class BuffDataBackForRevenge(float cooldown) : BuffData
{
    public float cooldown = cooldown;
    public float timerVisual;
}
