namespace Simulation;

public class BuffDataAlliesDamageChest : BuffData
{
    public BuffDataDamageChest effect;
}
