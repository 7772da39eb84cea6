namespace Simulation;

public partial class World
{
    // Heroes are hit a little beyond their own radius.
    private const float HERO_HIT_TOLERANCE = 0.1f;

    public void AddProjectile(Projectile newProjectile) => projectiles.Add(newProjectile);

    /// <summary>The moment a shot delivers what it carries.</summary>
    public void OnProjectileReached(Projectile projectile)
    {
        Vector3 posEnd = projectile.GetPosEnd();
        List<Enemy> enemies = activeChallenge.enemies;
        switch (projectile.targetType)
        {
            case Projectile.TargetType.SINGLE_ALLY_ANY:
            case Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH:
            case Projectile.TargetType.SINGLE_ALLY_ANY_SELF:
                ApplyProjectileEffectDirect(projectile, projectile.targetLocked ? projectile.target : GetProjectileHitHero(posEnd), projectile.damage);
                break;
            case Projectile.TargetType.SINGLE_ENEMY:
                ApplyProjectileEffectDirect(projectile, projectile.targetLocked ? projectile.target : GetProjectileHitEnemy(posEnd), projectile.damage);
                break;
            case Projectile.TargetType.ALL_ENEMIES:
                for (int i = 0; i < enemies.Count; i++)
                    ApplyProjectileEffectDirect(projectile, enemies[i], projectile.damage);
                break;
            case Projectile.TargetType.NONE:
                break;
            default:
                throw new NotImplementedException();
        }

        if (projectile.damageArea != null)
        {
            float r2 = projectile.damageAreaR * projectile.damageAreaR;
            for (int i = 0; i < enemies.Count; i++)
            {
                if (enemies[i] != projectile.target && GameMath.AreInsideRangeXY(enemies[i].pos, posEnd, r2))
                    ApplyProjectileEffectDirect(projectile, enemies[i], projectile.damageArea);
            }
        }

        if (projectile.visualEffect != null)
            ShowImpact(projectile, projectile.visualEffect, posEnd);
        if (projectile.soundImpact != null)
            AddSoundEvent(projectile.soundImpact);
    }

    private void ShowImpact(Projectile projectile, VisualEffect effect, Vector3 posEnd)
    {
        if (effect.skinIndex == -1)
            effect.skinIndex = projectile.visualVariation;
        effect.pos = posEnd;
        effect.time = 0f;
        Vector3 dir = GameMath.ConvertToScreenSpace(projectile.GetDir());
        effect.rot = MathF.Atan2(dir.Y, dir.X) * 180f / MathF.PI;
        visualEffects.Add(effect);
    }

    /// <summary>Who stands where an unaimed shot lands; the dead ignore it themselves.</summary>
    public Hero? GetProjectileHitHero(Vector3 projectilePos) => GetHit(heroes, projectilePos, HERO_HIT_TOLERANCE);

    /// <inheritdoc cref="GetProjectileHitHero"/>
    public Enemy? GetProjectileHitEnemy(Vector3 projectilePos) => GetHit(activeChallenge.enemies, projectilePos, 0f);

    private static T? GetHit<T>(List<T> units, Vector3 projectilePos, float tolerance)
        where T : UnitHealthy
    {
        T? closest = null;
        float closestD2 = float.PositiveInfinity;
        for (int i = 0; i < units.Count; i++)
        {
            T unit = units[i];
            float d2 = GameMath.D2xy(projectilePos, unit.pos + unit.GetProjectileTargetOffset());
            float r = unit.GetProjectileTargetRandomness();
            if (d2 <= r * r + tolerance && d2 < closestD2)
            {
                closestD2 = d2;
                closest = unit;
            }
        }
        return closest;
    }

    /// <summary>One victim's share: a copy of the damage and the buffs.</summary>
    public void ApplyProjectileEffectDirect(Projectile projectile, UnitHealthy? damaged, Damage? damage)
    {
        if (damaged == null)
            return;
        if (damage != null)
            DamageMain(projectile.by, damaged, damage.GetCopy());
        if (projectile.buffs == null)
            return;
        for (int i = 0; i < projectile.buffs.Count; i++)
            damaged.AddBuff(projectile.buffs[i], 0, false);
    }
}
