namespace Simulation;

public class BuffDataNotSoFast : BuffData
{
    public double amount;
}
