namespace Simulation;

public class BuffDataToughness : BuffData
{
    public double healthRatioReqMax;
    public double damageTakenFactor;
}
