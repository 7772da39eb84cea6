namespace Simulation;

public class BuffDataRepel : BuffData
{
    public double damageAdd;
}
