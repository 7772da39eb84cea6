namespace Simulation;

public class BuffDataPartyTime : BuffData
{
    public BuffDataDamage effect;
}
