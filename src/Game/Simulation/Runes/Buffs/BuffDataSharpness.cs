/*
 * Counts hits in the generic counter, adds them to the area damage, and drops the count when the
 * shard rain ends.
 */
namespace Simulation;

/// <summary>Every hit of a shard rain sharpens the next shards.</summary>
public class BuffDataSharpness : BuffData
{
    public double damage;
    public double cap;

    public BuffDataSharpness(double damage, double cap)
    {
        this.damage = damage;
        this.cap = cap;
        id = BuffIds.Sharpness;
    }

    /// <summary>
    /// At 0.2 a hit and a cap of 6, hits beyond the 30th add nothing.
    /// </summary>
    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.damageAreaFactor += Math.Min(cap, damage * buff.GetGenericCounter());

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage) => buff.IncreaseGenericCounter();

    public override void OnAfterIceShardRain(Buff buff) => buff.ZeroGenericCounter();
}
