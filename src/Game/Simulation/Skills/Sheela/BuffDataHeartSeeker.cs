namespace Simulation;

/// <summary>A second chance of a critical hit on weakened targets.</summary>
public class BuffDataHeartSeeker : BuffData
{
    public double healthRatioLimit;
    public float critChance;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (damage.isCrit || target.healthRatio > healthRatioLimit)
            return;
        if (!GameMath.Roll(critChance))
            return;
        damage.isCrit = true;
        damage.amount *= buff.by.GetCritFactor();
    }
}
