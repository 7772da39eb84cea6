namespace Simulation;

public class BuffDataDropGoldOnDeath : BuffData
{
    public double dropGoldFactorAdd;
    public float chance;
}
