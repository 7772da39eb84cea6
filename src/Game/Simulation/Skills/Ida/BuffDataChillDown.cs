namespace Simulation;

public class BuffDataChillDown : BuffData
{
    public float coolRatio;
}
