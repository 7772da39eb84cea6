namespace Simulation;

public class BuffDataHealOnConsHit : BuffData
{
    public int consCount;
    public double healRatio;
    public int counter;
}
