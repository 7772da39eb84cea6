namespace Simulation;

public class BuffDataHealthRegret : BuffData
{
    public double damagePer;
    public float healDur;
}
