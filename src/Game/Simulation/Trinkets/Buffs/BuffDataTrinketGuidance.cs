namespace Simulation;

/// <summary>Starts ready: the first hit already begins to heal the others.</summary>
public class BuffDataTrinketGuidance : BuffData
{
    public float damageConverted;
    public float period;
    public float eventPeriod;

    public BuffDataTrinketGuidance(float damageConverted, float period, float eventPeriod)
    {
        this.damageConverted = damageConverted;
        this.period = period;
        this.eventPeriod = eventPeriod;
        genericTimer = eventPeriod;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) => genericTimer += dt;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (genericTimer < eventPeriod)
            return;
        genericTimer = 0;
        buff.by.AddBuff(
            new BuffDataHealAllyOnDamage
            {
                id = BuffIds.HealOnDamage,
                isStackable = true,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                healRatio = damageConverted,
                dur = period,
            },
            0,
            false);
    }
}
