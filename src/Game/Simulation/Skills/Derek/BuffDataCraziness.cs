namespace Simulation;

public class BuffDataCraziness : BuffData
{
    public BuffDataCritChance effect;
}
