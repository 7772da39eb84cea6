/*
 * Holds a cost reduction ratio, zero until the creator sets it.
 */
namespace Simulation;

public class BuffDataUpgradeCostReduceAllTE : BuffData
{
    public double reductionRatio;
}
