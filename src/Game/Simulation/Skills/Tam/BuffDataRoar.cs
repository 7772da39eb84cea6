namespace Simulation;

public class BuffDataRoar : BuffData
{
    public float heroDamageFactor;
}
