namespace Simulation;

public class BuffDataMultiShot : BuffData
{
    public float chance;
}
