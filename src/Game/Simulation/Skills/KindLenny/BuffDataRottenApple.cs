namespace Simulation;

public class BuffDataRottenApple : BuffData
{
    public BuffDataDefense effect;
}
