namespace Simulation;

public class BuffDataSpree(double damageAdd, float cooldown) : BuffData
{
    public double damageAdd = damageAdd;
    public float cooldown = cooldown;

    private bool isBonusDue;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (isBonusDue)
            GiveBonus(buff.by);
        ReadyCycle.Recharge(this, cooldown, dt);
    }

    // Not at once: a hit that carries the last bonus itself would use up the new one.
    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        if (!genericFlag || !BuffTools.IsFoe(buff, killed))
            return;
        genericFlag = false;
        isBonusDue = true;
    }

    private void GiveBonus(Unit owner)
    {
        isBonusDue = false;
        owner.AddBuff(
            new BuffDataDamageCounted
            {
                id = BuffIds.DamageCounted3,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                dur = float.PositiveInfinity,
                lifeCounter = 1,
                damageAdd = damageAdd,
            },
            0,
            false);
    }
}
