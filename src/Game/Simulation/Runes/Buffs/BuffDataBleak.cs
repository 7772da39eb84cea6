namespace Simulation;

/// <summary>Holding again during the shard rain makes the mana last.</summary>
public class BuffDataBleak : BuffData
{
    public float speedFactor;

    public BuffDataBleak(float speedFactor)
    {
        this.speedFactor = speedFactor;
        id = BuffIds.Bleak;
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is TotemIce { isHoldingWhileRaining: true })
            totEffect.totemIceManaSpendSpeedFactor -= speedFactor;
    }
}
