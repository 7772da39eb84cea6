/*
 * Adds damageAdd to the world's hero damage factor, so several such buffs sum up.
 */
namespace Simulation;

public class BuffDataDamageGlobal : BuffData
{
    public double damageAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.heroDamageFactor += damageAdd;
}
