namespace Simulation;

public class BuffDataNicestKiller : BuffData
{
    public BuffDataDamage effect;
}
