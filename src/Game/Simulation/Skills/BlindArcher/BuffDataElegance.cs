namespace Simulation;

public class BuffDataElegance : BuffData
{
    public float durAdd;
    public float durTotMax;
}
