namespace Simulation;

public class BuffDataTauntWhenHealthy : BuffData
{
    public double minHealthRatio;
    public float tauntAdd;
}
