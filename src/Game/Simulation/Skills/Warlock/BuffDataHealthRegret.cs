namespace Simulation;

/// <summary>Takes a share of the owner's health at once and gives it back little by little.</summary>
public class BuffDataHealthRegret : BuffData
{
    private const double MIN_HEALTH_RATIO = 0.001;

    public double damagePer;
    public float healDur;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // Totals may be rebuilt again before the spent buff is removed: the owner pays once.
        if (buff.lifeCounter <= 0 || buff.by is not UnitHealthy owner)
            return;
        buff.DecreaseLifeCounter();
        double before = owner.healthRatio;
        owner.TakeDamage(new Damage(damagePer * owner.GetHealthMax()) { isExact = true, isPure = true }, null, MIN_HEALTH_RATIO);
        owner.AddBuff(
            new BuffDataHealthRegen
            {
                id = BuffIds.HealthRegen4,
                isStackable = true,
                dur = healDur,
                visuals = VISUAL_BIT_OFFSET_HEALTH_REGEN,
                healthRegenAdd = (before - owner.healthRatio) / healDur,
            },
            0,
            false);
    }
}
