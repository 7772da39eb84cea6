namespace Simulation;

public class BuffDataHealthMax : BuffData
{
    public double healthMaxAdd;
}
