namespace Simulation;

public class BuffDataMissChanceFactor : BuffData
{
    public float missChanceFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.missChanceFactor += missChanceFactorAdd;
}
