namespace Simulation;

public class BuffDataPoisonedDaggers : BuffData
{
    public BuffDataDamage effect;
}
