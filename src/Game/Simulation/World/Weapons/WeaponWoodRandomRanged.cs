namespace Simulation;

/// <summary>Throws each time at a newly drawn enemy.</summary>
public class WeaponWoodRandomRanged : WeaponWoodThrown
{
    protected override void Strike()
    {
        UnitHealthy? oldTarget = target;
        UnitHealthy? newTarget = world.GetRandomAliveEnemy();
        if (newTarget == null)
            return;
        target = newTarget;
        if (newTarget != oldTarget)
            OnAttackTargetChanged(oldTarget, newTarget);
        ThrowAtTarget();
    }
}
