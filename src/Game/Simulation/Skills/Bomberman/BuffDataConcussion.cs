namespace Simulation;

public class BuffDataConcussion : BuffData
{
    public BuffDataStun effect;
    public float critChance;
}
