namespace Simulation;

public class BuffDataCritFactor : BuffData
{
    public double critFactorAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.critFactorAdd += critFactorAdd;
}
