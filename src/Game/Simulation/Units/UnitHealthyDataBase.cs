namespace Simulation;

public class UnitHealthyDataBase : UnitDataBase
{
    public double healthMax;
    /// <summary>The share of the maximum health regained each second.</summary>
    public double healthRegen;
    public double damageTakenFactor = 1;
    public float dodgeChance;
    public float scaleHealthBar = 1f;
    public float scaleBuffVisual = 1f;
    public Vector3 projectileTargetOffset;
    public float projectileTargetRandomness;
}
