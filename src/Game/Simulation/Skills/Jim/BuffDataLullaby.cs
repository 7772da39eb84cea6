namespace Simulation;

public class BuffDataLullaby : BuffData
{
    public float cooldownReductionAmount;
}
