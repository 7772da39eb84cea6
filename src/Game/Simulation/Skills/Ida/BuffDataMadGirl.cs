namespace Simulation;

public class BuffDataMadGirl : BuffData
{
    public float attackSpeedAdd;
    public int maxStack;
}
