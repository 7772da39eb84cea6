namespace Simulation;

public class BuffDataReduceReviveOnDeath : BuffData
{
    public float reduction;
}
