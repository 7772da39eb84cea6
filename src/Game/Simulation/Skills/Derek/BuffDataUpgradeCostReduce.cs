namespace Simulation;

public class BuffDataUpgradeCostReduce : BuffData
{
    public double reductionRatio;
}
