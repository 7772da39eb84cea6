namespace Simulation;

public class BuffDataKillsHeal : BuffData
{
    public const float DUR = 4f;

    public double healRatio;

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.by.AddBuff(
        new BuffDataHealthRegen { id = BuffIds.HealthRegen5, dur = DUR, healthRegenAdd = healRatio * 0.25 },
        0,
        false);
}
