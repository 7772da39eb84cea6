namespace Simulation;

public class BuffDataUnharmed(double damageRatio, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float cooldown = cooldown;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (!ReadyCycle.HasPeriodPassed(this, cooldown, dt))
            return;
        visuals = VISUAL_BIT_OFFSET_TRINKET;
        buff.by.AddBuff(
            new BuffDataDamageCounted
            {
                id = BuffIds.DamageCounted4,
                dur = float.PositiveInfinity,
                lifeCounter = 1,
                damageAdd = damageRatio,
            },
            0,
            true);
    }

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage) => genericTimer = 0;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => visuals = 0;
}
