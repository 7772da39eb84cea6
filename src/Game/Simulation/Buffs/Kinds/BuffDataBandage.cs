namespace Simulation;

/// <summary>Heals the most damaged ally once a period. The timers belong to the definition: one for each holder.</summary>
public class BuffDataBandage(float healPeriod, double healRatio) : BuffData
{
    private const float VISUAL_DURATION = 1f;

    public float healPeriod = healPeriod;
    public double healRatio = healRatio;
    public float timerVisual;

    /// <summary>The generic one, which goes on when an upgrade of the hero builds this anew.</summary>
    public float timer
    {
        get => genericTimer;
        set => genericTimer = value;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        ReadyCycle.UpdateVisual(this, ref timerVisual, dt);

        timer += dt;
        if (timer < healPeriod)
            return;
        timer = 0;
        UnitHealthy? ally = BuffTools.GetMostDamagedAlly(buff.by);
        ally?.AddBuff(
            new BuffDataHealthRegen
            {
                id = BuffIds.HealthRegen3,
                isStackable = true,
                dur = 1f,
                healthRegenAdd = healRatio,
                visuals = VISUAL_BIT_OFFSET_HEALTH_REGEN,
            },
            0,
            // Only one late buff fits: another hero's bandage of the same step must not be lost.
            lateAdd: ally.buffToAdd == null);
        timerVisual = VISUAL_DURATION;
    }
}
