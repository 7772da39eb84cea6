/*
 * Defines the earth element: text keys, charge and area numbers, and two projectile templates, a
 * large one for all enemies and a small one for a single enemy.
 */
namespace Simulation;

public class TotemDataBaseEarth : TotemDataBase
{
    /// <summary>
    /// Shared by all totems built on this definition, so TotemEarth copies it before setting
    /// shooter, damage and path on the copy.
    /// </summary>
    public Projectile projectile = new()
    {
        type = Projectile.Type.TOTEM_EARTH,
        targetType = Projectile.TargetType.ALL_ENEMIES,
        durFly = 0.5f,
        path = new ProjectilePathFromAbove { speedVertical = 3.5f },
        damageMomentTimeRatio = 1f,
    };

    public Projectile projectileMeteorite = new()
    {
        type = Projectile.Type.TOTEM_EARTH_SMALL,
        targetType = Projectile.TargetType.SINGLE_ENEMY,
        durFly = 0.5f,
        path = new ProjectilePathFromAbove { speedVertical = 2.5f },
        damageMomentTimeRatio = 1f,
    };

    public TotemDataBaseEarth()
    {
        id = TotemIds.EARTH;
        nameKey = "RING_NAME_EARTH";
        descKey = "RING_DESC_EARTH";
        specialKey = "RING_SPECIAL_EARTH";
    }

    public override string GetDesc() => GetDescWithSpecial();

    public float GetTimeChargedMax() => 5f;

    public float GetMeteorAreaR() => 0.7f;

    public float GetMeteoriteAreaR() => 0.1f;

    public int GetMaxNumMeteors() => 5;
}
