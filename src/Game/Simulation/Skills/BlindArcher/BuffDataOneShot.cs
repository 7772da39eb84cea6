namespace Simulation;

public class BuffDataOneShot : BuffData
{
    public int reqNumKill;
}
