/*
 * Joins fixed damage and cooldown settings with running state: amounts and timers start at zero,
 * enemyChosen at null.
 */
namespace Simulation;

public class BuffDataHemorrhage(double damageTotal, float cooldown) : BuffData
{
    public double damageTotal = damageTotal;
    public float cooldown = cooldown;
    public double damageTotalAmount;
    public UnitHealthy? enemyChosen;
    public float timerBleed;
    public float timerTick;
    public float timerVisual;
}
