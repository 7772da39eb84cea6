namespace Simulation;

public class BuffDataMasterThief : BuffData
{
    public double damageAdd;
}
