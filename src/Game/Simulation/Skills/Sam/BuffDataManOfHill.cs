namespace Simulation;

public class BuffDataManOfHill : BuffData
{
    public BuffDataDropGold effect;
}
