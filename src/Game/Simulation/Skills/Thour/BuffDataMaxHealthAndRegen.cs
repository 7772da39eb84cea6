namespace Simulation;

public class BuffDataMaxHealthAndRegen : BuffData
{
    public double healthRegenAdd;
    public double healthBonus;
}
