namespace Simulation;

/// <summary>Cancels the hit that would leave the owner nearly dead, and the ones after it for a while.</summary>
public class BuffDataFeignDeath : BuffData
{
    public double healthRatio;
    public float immunityDuration;
    public float immunityOnceEveryPeriod;
    public float immunityOnceEveryTimer;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (immunityOnceEveryTimer > 0f)
            immunityOnceEveryTimer -= dt;
    }

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
        if (immunityOnceEveryTimer > 0f || buff.by is not UnitHealthy owner || !owner.IsAlive())
            return;
        if ((owner.GetHealth() - damage.amount) / owner.GetHealthMax() > healthRatio)
            return;
        damage.amount = 0;
        immunityOnceEveryTimer = immunityOnceEveryPeriod;
        owner.AddBuff(
            new BuffDataInvulnerability(immunityDuration)
            {
                id = BuffIds.Invulnerability2,
                visuals = VISUAL_BIT_OFFSET_IMMUNITY,
            },
            0,
            true);
    }
}
