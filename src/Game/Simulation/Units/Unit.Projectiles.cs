namespace Simulation;

public abstract partial class Unit
{
    /// <summary>Throws a projectile for a buff or a skill; a target type that finds no ally throws nothing.</summary>
    public virtual void OnEventProjectile(
        Projectile.Type type,
        Projectile.TargetType targetType,
        float durFly,
        ProjectilePath path,
        Damage? damage,
        List<BuffData>? buffs,
        VisualEffect? visualEffect,
        bool targetLocked,
        Vector3 targetPosition,
        float damageTimeRatio)
    {
        UnitHealthy? target = null;
        switch (targetType)
        {
            case Projectile.TargetType.SINGLE_ENEMY:
                target = world.GetRandomAliveEnemy();
                break;
            case Projectile.TargetType.ALL_ENEMIES:
            case Projectile.TargetType.NONE:
                break;
            case Projectile.TargetType.SINGLE_ALLY_ANY:
                target = world.GetRandomAliveHeroExcluding(this);
                if (target == null)
                    return;
                break;
            case Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH:
                target = world.GetAliveHeroWithMinHealthExcluding(this);
                if (target == null)
                    return;
                break;
            case Projectile.TargetType.SINGLE_ALLY_ANY_SELF:
                target = world.GetRandomAliveHeroExcluding(this) ?? this as Hero;
                if (target == null)
                    return;
                break;
            default:
                throw new NotImplementedException();
        }
        AddProjectile(new Projectile(this, type, targetType, target, durFly, path, targetPosition)
        {
            targetLocked = targetLocked,
            damage = damage,
            buffs = buffs,
            visualEffect = visualEffect,
            damageMomentTimeRatio = damageTimeRatio,
        });
    }

    public virtual void AddProjectile(Projectile projectile)
    {
        OnPreProjectile(projectile);
        if (!projectile.discarded)
            world.AddProjectile(projectile);
    }
}
