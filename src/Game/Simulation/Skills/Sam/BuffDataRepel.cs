namespace Simulation;

/// <summary>A block strengthens the owner until its next hit.</summary>
public class BuffDataRepel : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.genericCounter != 0)
            totEffect.damageFactor += damageAdd;
    }

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.ZeroGenericCounter();

    public override void OnBlocked(Buff buff, Unit attacker, Damage damage, double damageBlockFactor) =>
        buff.IncreaseGenericCounter();
}
