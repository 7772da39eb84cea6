namespace Simulation;

public class MineToken() : Mine(CurrencyType.TOKENS)
{
    public double[] HEALTH_FACTORS = Factors();
    public double[] DAMAGE_FACTORS = Factors();

    public double GetHealthFactor() => AtLevel(HEALTH_FACTORS, level);

    public double GetDamageFactor() => AtLevel(DAMAGE_FACTORS, level);

    public double GetDamageFactorNext() => AtLevel(DAMAGE_FACTORS, level + 1);
}
