/*
 * Scales the upgrade cost by 1 - reductionRatio; several such buffs multiply, so 0.1 and 0.2 leave
 * 0.72.
 */
namespace Simulation;

public class BuffDataUpgradeCostReduce : BuffData
{
    public double reductionRatio;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.upgradeCostFactor *= 1.0 - reductionRatio;
}
