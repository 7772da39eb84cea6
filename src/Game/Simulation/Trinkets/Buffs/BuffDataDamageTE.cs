namespace Simulation;

public class BuffDataDamageTE : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageTEFactor += damageAdd;
}
