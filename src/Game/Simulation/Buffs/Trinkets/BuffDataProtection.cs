/*
 * Holds a shield ratio and a cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataProtection(double shieldRatio, float cooldown) : BuffData
{
    public double shieldRatio = shieldRatio;
    public float cooldown = cooldown;
    public float timerVisual;
}
