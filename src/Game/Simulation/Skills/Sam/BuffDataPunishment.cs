namespace Simulation;

public class BuffDataPunishment : BuffData
{
    public int numHitReq;
    public double damageFactor;
}
