namespace Simulation;

public class BuffDataBlindNotDeaf : BuffData
{
    public double damageFactorAdd;
}
