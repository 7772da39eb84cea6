namespace Simulation;

/// <summary>The template stats of one kind of unit.</summary>
public class UnitDataBase
{
    public double damage;
    public float missChance;
    public float critChance;
    public double critFactor;
    public float height;
}
