namespace Simulation;

/// <summary>Hits harder on slowed and stunned enemies.</summary>
public class BuffDataDirtyFighter(double damageFactorAdd) : BuffData
{
    public double damageFactorAdd = damageFactorAdd;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (BuffTools.IsFoe(buff, target) && (target.buffTotalEffect.attackSpeedAdd < 0 || target.HasBuffStun()))
            damage.amount *= 1 + damageFactorAdd;
    }
}
