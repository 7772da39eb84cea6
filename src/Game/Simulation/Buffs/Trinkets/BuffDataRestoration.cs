/*
 * Holds a health regeneration value and a cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataRestoration(double healthRegen, float cooldown) : BuffData
{
    public double healthRegen = healthRegen;
    public float cooldown = cooldown;
    public float timerVisual;
}
