namespace Simulation;

public class BuffDataResilience : BuffData
{
    public double costDecPerHit;
    public double costDecMax;
}
