namespace Simulation;

/// <summary>The stats of one unit at its current level.</summary>
public abstract class UnitData
{
    public double damage;
    public float critChance;
    public double critFactor;

    public abstract float GetHeight();

    public abstract float GetScaleHealthBar();

    public abstract float GetScaleBuffVisual();
}
