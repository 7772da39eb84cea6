namespace Simulation;

public class BuffDataTerror : BuffData
{
    public float terrorizeChance;
    public float terrorizeDuration;
    public float missChance;
}
