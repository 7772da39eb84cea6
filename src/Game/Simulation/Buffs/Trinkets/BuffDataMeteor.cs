/*
 * Holds a damage ratio and delay; both timers start at zero and projectile starts unset.
 */
namespace Simulation;

public class BuffDataMeteor(double damageRatio, float delay) : BuffData
{
    public double damageRatio = damageRatio;
    public float delay = delay;
    public float timer;
    public Projectile projectile;
    public float timerVisual;
}
