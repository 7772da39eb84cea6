/*
 * Uses the generic counter as a switch: full mana turns the critical bonus on, the end of a shard
 * rain turns it off.
 */
namespace Simulation;

/// <summary>A shard rain from full mana hits critically more often.</summary>
public class BuffDataStormer : BuffData
{
    public float critChance;

    public BuffDataStormer(float critChance)
    {
        this.critChance = critChance;
        id = BuffIds.Stormer;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // Mana that fills twice before a rain gives no double bonus.
        if (buff.GetGenericCounter() > 0)
            totEffect.critChanceAdd += critChance;
    }

    public override void OnIceManaFull(Buff buff) => buff.IncreaseGenericCounter();

    public override void OnAfterIceShardRain(Buff buff) => buff.ZeroGenericCounter();
}
