namespace Core;

/// <summary>The curves from an enemy's power to its health, damage and gold.</summary>
public static class UnitMath
{
    public const double TOTEM_DAMAGE_INC = 1.325;
    public static double GetHealthForPower(double power) => Math.Pow(1.518, power);
    public static double GetDamageForPower(double power) => Math.Pow(1.518, power);
    public static double GetGoldToDropForPower(double power) => Math.Pow(1.336, power);
}
