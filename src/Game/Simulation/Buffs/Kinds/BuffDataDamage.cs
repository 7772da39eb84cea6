namespace Simulation;

public class BuffDataDamage : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageFactor += damageAdd;
}
