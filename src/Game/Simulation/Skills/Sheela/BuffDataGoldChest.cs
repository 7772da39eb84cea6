namespace Simulation;

public class BuffDataGoldChest : BuffData
{
    public double goldFactorAdd;
}
