namespace Simulation;

public class BuffDataPreparation : BuffData
{
    public double damageTakenFactor;
    public bool addedBuff;
    public BuffDataDefense effect;
}
