namespace Simulation;

public class BuffDataAngerManagement : BuffData
{
    public float durInc;
    public float durMax;
}
