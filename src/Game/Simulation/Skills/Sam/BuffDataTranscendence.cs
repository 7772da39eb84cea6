namespace Simulation;

/// <summary>Every few hits, the weakest ally gets some health back.</summary>
public class BuffDataTranscendence : BuffData
{
    private const float DURATION = 1f;

    public double healRatio;
    public int numHitReq;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        buff.IncreaseGenericCounter();
        if (buff.genericCounter < numHitReq)
            return;
        buff.ZeroGenericCounter();

        BuffTools.GetMostDamagedAlly(buff.by)?.AddBuff(
            new BuffDataHealthRegen
            {
                id = BuffIds.HealthRegen0,
                isStackable = true,
                dur = DURATION,
                visuals = VISUAL_BIT_OFFSET_HEALTH_REGEN,
                healthRegenAdd = healRatio / DURATION,
            },
            0,
            false);
    }
}
