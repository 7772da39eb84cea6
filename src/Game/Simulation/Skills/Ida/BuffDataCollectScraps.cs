namespace Simulation;

public class BuffDataCollectScraps : BuffData
{
    public double costDecPerKill;
    public double costDecMax;
}
