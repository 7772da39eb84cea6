namespace Simulation;

public class BuffDataForgetful : BuffData
{
    public float chance;
}
