namespace Simulation;

public class MineScrap() : Mine(CurrencyType.SCRAPS)
{
    public double[] GOLD_FACTORS = Factors();

    public double GetGoldFactor() => AtLevel(GOLD_FACTORS, level);

    public double GetGoldFactorNext() => AtLevel(GOLD_FACTORS, level + 1);
}
