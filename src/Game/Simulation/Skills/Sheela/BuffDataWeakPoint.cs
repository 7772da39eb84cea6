namespace Simulation;

/// <summary>More damage to stunned or slowed targets.</summary>
public class BuffDataWeakPoint : BuffData
{
    public double damageFactor;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (target.HasBuffStun() || target.GetAttackSpeed() < 1f)
            damage.amount *= 1.0 + damageFactor;
    }
}
