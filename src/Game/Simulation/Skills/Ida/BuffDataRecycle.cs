namespace Simulation;

public class BuffDataRecycle : BuffData
{
    public double goldFactor;
}
