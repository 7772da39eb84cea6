namespace Simulation;

public class BuffDataDividedWeFall : BuffData
{
    public double shieldRatio;
    public float shieldDur;
}
