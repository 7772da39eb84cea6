namespace Simulation;

public class BuffDataWellFed : BuffData
{
    public double minHealthRatio;
    public double damageAdd;
}
