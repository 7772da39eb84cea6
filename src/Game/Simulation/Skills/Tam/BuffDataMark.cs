namespace Simulation;

public class BuffDataMark : BuffData
{
    public float chance;
    public BuffDataMarked effect;
}
