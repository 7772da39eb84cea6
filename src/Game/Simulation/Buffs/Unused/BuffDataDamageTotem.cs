/*
 * Adds damageAdd to the world's totem damage total, so several such buffs sum up.
 */
namespace Simulation;

public class BuffDataDamageTotem : BuffData
{
    public double damageAdd;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.totemDamageAdd += damageAdd;
}
