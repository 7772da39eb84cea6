namespace Simulation;

public class BuffDataHealthRegen : BuffData
{
    /// <summary>Share of the maximum health, per second.</summary>
    public double healthRegenAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.IsAlive())
            totEffect.healthRegenAdd += healthRegenAdd;
    }
}
