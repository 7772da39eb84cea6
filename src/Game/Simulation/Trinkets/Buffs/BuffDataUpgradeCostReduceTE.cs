namespace Simulation;

public class BuffDataUpgradeCostReduceTE : BuffData
{
    public double reductionRatio;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.upgradeCostFactorTE *= 1 - reductionRatio;
}
