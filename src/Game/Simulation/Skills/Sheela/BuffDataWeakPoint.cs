namespace Simulation;

public class BuffDataWeakPoint : BuffData
{
    public double damageFactor;
}
