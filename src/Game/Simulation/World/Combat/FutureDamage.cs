namespace Simulation;

/// <summary>A hit that lands when its time has run out.</summary>
public class FutureDamage(Unit? damager, UnitHealthy damaged, Damage damage, float time)
{
    public Unit? damager = damager;
    public UnitHealthy damaged = damaged;
    public Damage damage = damage;
    public float timeLeft = time;
}
