namespace Simulation;

public class BuffDataDamageTotemInSelfDamage : BuffData
{
    public double factor;
}
