namespace Simulation;

public class BuffDataSurvivalist : BuffData
{
    private const double MAX_HEALTH_RATIO = 0.5;

    public float missChanceDecrement;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        if (buff.by is UnitHealthy owner && owner.healthRatio < MAX_HEALTH_RATIO)
            totEffect.missChanceFactor -= missChanceDecrement;
    }
}
