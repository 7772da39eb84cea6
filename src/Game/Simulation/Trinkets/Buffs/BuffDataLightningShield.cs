namespace Simulation;

public class BuffDataLightningShield(double damageRatio, float duration, float cooldown) : BuffData
{
    public double damageRatio = damageRatio;
    public float duration = duration;
    public float cooldown = cooldown;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (!ReadyCycle.HasPeriodPassed(this, cooldown, dt))
            return;
        buff.by.AddBuff(
            new BuffDataLightningShielPunishment(damageRatio) { id = BuffIds.LightningShieldDebuff, visuals = VISUAL_BIT_OFFSET_TRINKET, dur = duration },
            0,
            false);
    }
}
