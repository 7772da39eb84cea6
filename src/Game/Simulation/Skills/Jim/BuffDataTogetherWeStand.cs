namespace Simulation;

public class BuffDataTogetherWeStand : BuffData
{
    public double damageTakenFactor;
}
