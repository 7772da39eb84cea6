/*
 * Holds a damage ratio with a duration and cooldown, set at construction.
 */
namespace Simulation;

public class BuffDataLightningShield(double damageRatio, float duration, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float duration = duration;
    public float cooldown = cooldown;
}
