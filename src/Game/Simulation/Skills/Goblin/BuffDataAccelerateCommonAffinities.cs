namespace Simulation;

public class BuffDataAccelerateCommonAffinities : BuffData
{
    public float idleDur;
    public float speedupPercentage;
    public float lastTime;
}
