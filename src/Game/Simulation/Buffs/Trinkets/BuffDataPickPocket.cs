/*
 * Holds a gold factor and a cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataPickPocket(double goldFactor, float cooldown) : BuffData
{
    public double goldFactor = goldFactor;
    public float cooldown = cooldown;
    public float timerVisual;
}
