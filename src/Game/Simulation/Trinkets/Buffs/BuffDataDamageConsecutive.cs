namespace Simulation;

public class BuffDataDamageConsecutive : BuffData
{
    public double damageAdd;
    public int maxStack;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageTEFactor += damageAdd * Math.Min(buff.GetGenericCounter(), maxStack);

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.IncreaseGenericCounter();

    public override void OnAttackTargetChanged(Buff buff, UnitHealthy? oldTarget, UnitHealthy? newTarget) => buff.ZeroGenericCounter();
}
