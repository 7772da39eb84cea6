namespace Simulation;

public class BuffDataSpree(double damageAdd, float cooldown) : BuffData
{
    public double damageAdd = damageAdd;
    public float cooldown = cooldown;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Recharge(this, cooldown, dt);

    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (!genericFlag || !BuffTools.IsFoe(buff, killed))
            return;
        genericFlag = false;
        buff.by.AddBuff(
            new BuffDataDamageCounted
            {
                id = BuffIds.DamageCounted3,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                dur = float.PositiveInfinity,
                lifeCounter = 1,
                damageAdd = damageAdd,
            },
            0,
            true);
    }
}
