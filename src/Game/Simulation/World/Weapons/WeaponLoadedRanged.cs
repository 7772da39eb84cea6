namespace Simulation;

/// <summary>Throws one projectile an attack from a magazine. Its wait goes on through a reload.</summary>
public class WeaponLoadedRanged : WeaponMagazine
{
    public Projectile.Type projectileType;
    public Projectile.TargetType targetType;
    public float durFly;
    public ProjectilePath projectilePath;
    public VisualEffect? projectileImpactVis;

    protected override void Strike()
    {
        RetargetThrow();
        Damage damage = RollDamage();
        if (damage.isMissed)
            by.OnMissed(target, damage);
        var projectile = new Projectile(by, projectileType, targetType, target, durFly, projectilePath)
        {
            damage = damage,
            visualEffect = projectileImpactVis?.GetCopy(),
        };
        world.OnPreAttack(by, damage, projectile);
        world.OnWeaponUsed(by);
        by.AddProjectile(projectile);
        load--;
    }
}
