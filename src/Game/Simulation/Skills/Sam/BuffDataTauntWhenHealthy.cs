namespace Simulation;

public class BuffDataTauntWhenHealthy : BuffData
{
    public double minHealthRatio;
    public float tauntAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.healthRatio >= minHealthRatio)
            totEffect.tauntAdd += tauntAdd;
    }
}
