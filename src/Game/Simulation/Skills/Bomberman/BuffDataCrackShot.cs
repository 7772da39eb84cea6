namespace Simulation;

/// <summary>More damage to the last enemy left.</summary>
public class BuffDataCrackShot : BuffData
{
    public double damageFactor;

    public override void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (buff.world.GetNumAliveEnemies() <= 1)
            damage.amount *= damageFactor;
    }
}
