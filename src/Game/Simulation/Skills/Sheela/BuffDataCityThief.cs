namespace Simulation;

public class BuffDataCityThief : BuffData
{
    public double goldAdd;
}
