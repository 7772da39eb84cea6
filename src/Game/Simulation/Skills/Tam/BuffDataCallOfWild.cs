namespace Simulation;

public class BuffDataCallOfWild : BuffData
{
    public float durDecrease;
}
