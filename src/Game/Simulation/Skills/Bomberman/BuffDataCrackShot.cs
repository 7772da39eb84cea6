namespace Simulation;

public class BuffDataCrackShot : BuffData
{
    public double damageFactor;
}
