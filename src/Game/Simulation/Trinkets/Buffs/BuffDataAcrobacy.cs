namespace Simulation;

public class BuffDataAcrobacy(float chance, float duration, float cooldown) : BuffData
{
    public float chance = chance;
    public float duration = duration;
    public float cooldown = cooldown;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (!ReadyCycle.HasPeriodPassed(this, cooldown, dt))
            return;
        buff.by.AddBuff(
            new BuffDataDodge
            {
                id = BuffIds.Dodge1,
                visuals = VISUAL_BIT_OFFSET_TRINKET,
                dodgeChanceAdd = chance,
                dur = duration,
            },
            0,
            true);
    }
}
