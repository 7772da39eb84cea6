/*
 * Holds a damage ratio and a cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataLightning(double damageRatio, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float cooldown = cooldown;
    public float timerVisual;
}
