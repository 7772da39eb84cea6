namespace Simulation;

public class BuffDataDamageUndamaged : BuffData
{
    public double damageFactor;
    public double healthFactor;
}
