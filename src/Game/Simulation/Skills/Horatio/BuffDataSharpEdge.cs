namespace Simulation;

public class BuffDataSharpEdge : BuffData
{
    public BuffDataDefense effect;
}
