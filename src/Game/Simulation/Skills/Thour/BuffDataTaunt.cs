namespace Simulation;

public class BuffDataTaunt : BuffData
{
    public float tauntAdd;
}
