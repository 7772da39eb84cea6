namespace Simulation;

/// <summary>Lasts for a number of hits, missed ones included.</summary>
public class BuffDataDamageCounted : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageFactor += damageAdd;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.DecreaseLifeCounter();
}
