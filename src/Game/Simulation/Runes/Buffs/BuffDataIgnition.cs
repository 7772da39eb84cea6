/*
 * Ties the damage bonus to the ring's current share of its maximum heat.
 */
namespace Simulation;

/// <summary>The hotter the ring, the stronger; it heats faster.</summary>
public class BuffDataIgnition : BuffData
{
    public float damageInc;
    public float heatInc;

    public BuffDataIgnition(float damageInc, float heatInc)
    {
        this.damageInc = damageInc;
        this.heatInc = heatInc;
        id = BuffIds.Ignition;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // Any other owner has no heat to read and gets neither change.
        if (buff.by is not TotemFire totem)
            return;
        // At half heat a damageInc of 2 adds 1.
        totEffect.damageFactor += totem.heat / totem.GetHeatMax() * damageInc;
        totEffect.totemHeatFactor += heatInc;
    }
}
