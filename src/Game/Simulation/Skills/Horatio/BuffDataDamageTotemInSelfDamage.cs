namespace Simulation;

/// <summary>The totem's damage grows with the owner's own.</summary>
public class BuffDataDamageTotemInSelfDamage : BuffData
{
    public double factor;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff)
    {
        if (buff.by is UnitHealthy owner && owner.IsAlive())
            totEffect.totemDamageAdd += owner.GetDamage() * factor;
    }
}
