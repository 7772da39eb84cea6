namespace Simulation;

public class BuffDataBigGuy : BuffData
{
    public float reviveDecPerHit;
}
