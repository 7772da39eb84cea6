/*
 * Adds damage and attack speed to the owner's totals, and reports the elapsed time to the world
 * when the owner is THOUR.
 */
namespace Simulation;

public class BuffDataAnger : BuffData
{
    public double damageFactor;
    public float attackSpeedFactor;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.damageFactor += damageFactor;
        totEffect.attackSpeedAdd += attackSpeedFactor;
        if (buff.by.GetId() == HeroIds.THOUR)
            buff.world.OnBellylarfAnger(dt);
    }
}
