namespace Simulation;

/// <summary>Starts ready: the first hit taken already enrages.</summary>
public class BuffDataRage : BuffData
{
    public float attackSpeedAdd;
    public float ragePeriod;
    public float eventPeriod;

    public BuffDataRage(float attackSpeedAdd, float ragePeriod, float eventPeriod)
    {
        this.attackSpeedAdd = attackSpeedAdd;
        this.ragePeriod = ragePeriod;
        this.eventPeriod = eventPeriod;
        genericTimer = eventPeriod;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) => genericTimer += dt;

    public override void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (genericTimer < eventPeriod)
            return;
        genericTimer = 0;
        buff.by.AddBuff(
            new BuffDataAttackSpeed
            {
                id = BuffIds.AttackSpeed9,
                isStackable = true,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                attackSpeedAdd = attackSpeedAdd,
                dur = ragePeriod,
            },
            0,
            false);
    }
}
