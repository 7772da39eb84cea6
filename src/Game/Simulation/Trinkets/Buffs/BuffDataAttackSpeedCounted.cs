namespace Simulation;

public class BuffDataAttackSpeedCounted : BuffData
{
    public float attackSpeedFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.attackSpeedAdd += attackSpeedFactor;

    public override void OnAttackTargetChanged(Buff buff, UnitHealthy? oldTarget, UnitHealthy? newTarget) => buff.DecreaseLifeCounter();

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!target.IsAlive())
            buff.DecreaseLifeCounter();
    }
}
