/*
 * Answers each meteor shower by dropping a projectile on the living hero with the least health.
 * The healing is not applied here: it rides along as a buff in the projectile.
 */
namespace Simulation;

/// <summary>Each shower sends a healing star to the weakest hero.</summary>
public class BuffDataStarfall : BuffData
{
    public double healAmount;
    public float duration;
    /// <summary>
    /// Holds the star sent last; the next shower replaces it.
    /// </summary>
    public Projectile? projectile;

    public BuffDataStarfall(double healAmount, float duration)
    {
        this.healAmount = healAmount;
        this.duration = duration;
        id = BuffIds.Starfall;
    }

    public override void OnMeteorShower(Buff buff)
    {
        Hero? hero = buff.world.GetAliveHeroWithMinHealthExcluding(null);
        // With no hero alive there is no star.
        if (hero == null)
            return;
        // healAmount is the total, so it is spread over the duration: 0.15 in 3 seconds is 0.05 a
        // second. The duration must not be zero.
        var heal = new BuffDataHealthRegen()
        {
            id = BuffIds.HealthRegen1,
            isStackable = true,
            dur = duration,
            visuals = VISUAL_BIT_OFFSET_HEALTH_REGEN,
            healthRegenAdd = healAmount / duration,
        };
        projectile = new Projectile
        {
            type = Projectile.Type.TOTEM_EARTH_STAR,
            targetType = Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH,
            target = hero,
            durFly = 0.5f,
            path = new ProjectilePathFromAbove { speedVertical = 1.5f },
            buffs = [heal],
            visualEffect = new VisualEffect(VisualEffect.Type.TOTEM_EARTH_STAR_IMPACT, 0.567f),
        };
        projectile.InitPath(hero.pos, hero.pos);
        buff.by.AddProjectile(projectile);
    }
}
