namespace Simulation;

public class BuffDataAccuracy : BuffData
{
    public double damageFactorAdd;
}
