namespace Simulation;

public class BuffDataHeartSeeker : BuffData
{
    public double healthRatioLimit;
    public float critChance;
}
