namespace Simulation;

public abstract class UnitHealthyData : UnitData
{
    public double healthMax;
    public double healthRegen;
    public double damageTakenFactor;
    public float dodgeChance;

    public abstract Vector3 GetProjectileTargetOffset();

    public abstract float GetProjectileTargetRandomness();
}
