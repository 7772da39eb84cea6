namespace Simulation;

public class BuffDataForge : BuffData
{
    public BuffDataDamage effect;
}
