namespace Simulation;

public class BuffDataAnger : BuffData
{
    public double damageFactor;
    public float attackSpeedFactor;
}
