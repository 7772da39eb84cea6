namespace Simulation;

/// <summary>Throws at the same target until it is gone.</summary>
public class WeaponWoodRanged : WeaponWoodThrown
{
    protected override void Strike()
    {
        RetargetThrow();
        ThrowAtTarget();
    }
}
