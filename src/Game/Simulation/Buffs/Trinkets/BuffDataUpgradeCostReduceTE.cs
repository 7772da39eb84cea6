/*
 * Holds reductionRatio, which no constructor takes, so initializers must supply it.
 */
namespace Simulation;

public class BuffDataUpgradeCostReduceTE : BuffData
{
    public double reductionRatio;
}
