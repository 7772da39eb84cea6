namespace Simulation;

/// <summary>A unit's memory of a recent hit.</summary>
public class PastDamage(Damage damage)
{
    public const float MAX_TIME = 0.9f;

    public Damage damage = damage;
    public float time;
}
