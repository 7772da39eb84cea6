namespace Simulation;

public class BuffDataDamageGlobalTE : BuffData
{
    public double damageAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.heroDamageFactorTE += damageAdd;
}
