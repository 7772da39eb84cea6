namespace Simulation;

/// <summary>What the throwing weapons without a magazine have in common.</summary>
public abstract class WeaponWoodThrown : Weapon
{
    public Projectile.Type projectileType;
    public Projectile.TargetType targetType;
    public float durFly;
    public ProjectilePath projectilePath;
    /// <summary>The share of the hit dealt around the impact, 0 for none.</summary>
    public double areaDamageRatio;
    public float areaDamageRadius;
    public VisualEffect? impactVisualEffect;
    public Sound? impactSound;

    protected void ThrowAtTarget()
    {
        Damage damage = RollDamage();
        if (damage.isMissed)
        {
            if (by.GetId() == HeroIds.LIA)
                world.OnLiaMiss();
            by.OnMissed(target, damage);
        }
        Projectile projectile = CreateProjectile(target, damage);
        world.OnPreAttack(by, damage, projectile);
        world.OnWeaponUsed(by);
        by.AddProjectile(projectile);
    }

    protected Projectile CreateProjectile(UnitHealthy? target, Damage damage)
    {
        var projectile = new Projectile(by, projectileType, targetType, target, durFly, projectilePath)
        {
            damage = damage,
            visualEffect = impactVisualEffect?.GetCopy(),
        };
        if (areaDamageRatio > 0)
        {
            projectile.damageArea = new Damage(areaDamageRatio * damage.amount * by.GetDamageAreaFactor(), false, false, false, false);
            projectile.damageAreaR = areaDamageRadius;
        }
        if (impactSound != null)
            projectile.soundImpact = CreateSoundEvent(impactSound);
        return projectile;
    }
}
