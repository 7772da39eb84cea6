namespace Simulation;

/// <summary>Hurts its owner at every rebuild of its totals, but never kills it.</summary>
public class BuffDataDealDamage : BuffData
{
    public double damagePer;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is not UnitHealthy owner)
            return;
        owner.TakeDamage(new Damage(owner.GetHealthMax() * damagePer) { isExact = true, isPure = true }, owner, 0.001);
        buff.DecreaseLifeCounter();
    }
}
