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

        GetWeakestAlly(buff.by)?.AddBuff(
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

    private static UnitHealthy? GetWeakestAlly(Unit by)
    {
        UnitHealthy? weakest = null;
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i].IsAlive() && (weakest == null || allies[i].healthRatio < weakest.healthRatio))
                weakest = allies[i];
        }
        return weakest;
    }
}
