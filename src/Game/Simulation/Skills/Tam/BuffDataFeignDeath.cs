namespace Simulation;

public class BuffDataFeignDeath : BuffData
{
    public double healthRatio;
    public float immunityDuration;
    public float immunityOnceEveryPeriod;
    public float immunityOnceEveryTimer;
}
