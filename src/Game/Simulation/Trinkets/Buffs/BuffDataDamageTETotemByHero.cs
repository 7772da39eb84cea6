namespace Simulation;

public class BuffDataDamageTETotemByHero : BuffData
{
    public double heroDamageRatio;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.totemDamageAdd += buff.by.GetDamage() * heroDamageRatio;
}
