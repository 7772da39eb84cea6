namespace Simulation;

public class BuffDataMissChanceFactor : BuffData
{
    public float missChanceFactorAdd;
}
