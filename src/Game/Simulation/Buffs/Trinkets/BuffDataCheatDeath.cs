/*
 * Holds a health value and a cooldown; timerVisual starts at zero.
 */
namespace Simulation;

public class BuffDataCheatDeath(double health, float cooldown) : BuffData
{
    public double health = health;
    public float cooldown = cooldown;
    public float timerVisual;
}
