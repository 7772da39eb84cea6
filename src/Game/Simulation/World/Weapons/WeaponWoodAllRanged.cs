namespace Simulation;

/// <summary>Throws one projectile at every living enemy; miss and crit are rolled once for all of them.</summary>
public class WeaponWoodAllRanged : WeaponWoodThrown
{
    protected override void Strike()
    {
        Damage damage = RollDamage();
        if (damage.isMissed)
            by.OnMissed(target, damage);
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
        {
            if (!opponents[i].IsAlive())
                continue;
            Projectile projectile = CreateProjectile(opponents[i], damage.GetCopy());
            world.OnPreAttack(by, projectile.damage!, projectile);
            by.AddProjectile(projectile);
        }
        world.OnWeaponUsed(by);
    }
}
