namespace Simulation;

public class BuffDataFury(float decrease, float duration, float cooldown) : BuffData
{
    public float decrease = decrease;
    public float duration = duration;
    public float cooldown = cooldown;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (!ReadyCycle.HasPeriodPassed(this, cooldown, dt))
            return;
        buff.by.AddBuff(
            new BuffDataFurySkill(decrease) { id = BuffIds.FurySkill, visuals = VISUAL_BIT_OFFSET_TRINKET, dur = duration },
            0,
            true);
    }
}
