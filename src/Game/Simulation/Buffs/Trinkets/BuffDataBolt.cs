/*
 * Holds a damage ratio and cooldown; both the visual timer and castThunderDelay start at zero.
 */
namespace Simulation;

public class BuffDataBolt(double damageRatio, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float cooldown = cooldown;
    public float timerVisual;
    public float castThunderDelay;
}
