namespace Simulation;

public class BuffDataTranscendence : BuffData
{
    public double healRatio;
    public int numHitReq;
}
