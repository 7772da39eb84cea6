namespace Simulation;

public class BuffDataUpgradeCostReduceAllTE : BuffData
{
    public double reductionRatio;

    public override void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff) =>
        totEffect.upgradeCostFactorTE *= 1 - reductionRatio;
}
