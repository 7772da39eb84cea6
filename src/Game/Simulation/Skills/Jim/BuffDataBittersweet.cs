namespace Simulation;

public class BuffDataBittersweet : BuffData
{
    public float skillCooldownFactor;
}
