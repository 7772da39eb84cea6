namespace Simulation;

/// <summary>Lasts for a number of hits taken, dodged ones included.</summary>
public class BuffDataDefenseCounted : BuffData
{
    public double damageTakenFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageTakenFactor *= damageTakenFactor;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => buff.DecreaseLifeCounter();
}
