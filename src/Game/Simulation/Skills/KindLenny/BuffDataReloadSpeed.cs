namespace Simulation;

public class BuffDataReloadSpeed : BuffData
{
    public float amount;
    public int loadAdd;
}
