namespace Simulation;

public class BuffDataDamageTETotem : BuffData
{
    public double damageAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.totemDamageTEFactor += damageAdd;
}
