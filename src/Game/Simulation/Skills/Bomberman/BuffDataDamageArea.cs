namespace Simulation;

public class BuffDataDamageArea : BuffData
{
    public double damageAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageAreaFactor += damageAdd;
}
