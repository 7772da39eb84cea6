/*
 * Counts hits in the buff's generic counter and turns them into a damage bonus until the target
 * changes.
 */
namespace Simulation;

/// <summary>Every further hit on the same enemy is stronger.</summary>
public class BuffDataMeltdown : BuffData
{
    public double damageFactor;
    public double cap;

    public BuffDataMeltdown(double damageFactor, double cap)
    {
        this.damageFactor = damageFactor;
        this.cap = cap;
        id = BuffIds.Meltdown;
    }

    /// <summary>
    /// The count rises only after a hit, so the first one gets nothing. At 0.15 a hit, a cap of 3
    /// is reached after 20.
    /// </summary>
    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageFactor += Math.Min(cap, damageFactor * buff.GetGenericCounter());

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.IncreaseGenericCounter();

    public override void OnAttackTargetChanged(Buff buff, UnitHealthy? oldTarget, UnitHealthy? newTarget) => buff.ZeroGenericCounter();
}
