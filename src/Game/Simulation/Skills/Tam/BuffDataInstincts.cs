namespace Simulation;

public class BuffDataInstincts : BuffData
{
    public float cooldownReductionAmount;
}
