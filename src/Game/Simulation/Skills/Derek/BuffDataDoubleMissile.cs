namespace Simulation;

public class BuffDataDoubleMissile : BuffData
{
    public float chance;
}
