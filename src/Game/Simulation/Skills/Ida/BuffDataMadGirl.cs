/*
 * Keeps the run of hits in the buff's generic counter and turns it into attack speed.
 */
namespace Simulation;

/// <summary>Attacks faster with every hit in a row on one enemy.</summary>
public class BuffDataMadGirl : BuffData
{
    public float attackSpeedAdd;
    public int maxStack;

    /// <summary>
    /// The counter runs on past maxStack, so the cap is applied here: 8 hits at 0.3 each with
    /// maxStack 5 add 1.5.
    /// </summary>
    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.attackSpeedAdd += attackSpeedAdd * Math.Min(buff.genericCounter, maxStack);

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.IncreaseGenericCounter();

    public override void OnAttackTargetChanged(Buff buff, UnitHealthy? oldTarget, UnitHealthy? newTarget) =>
        buff.ZeroGenericCounter();
}
