/*
 * Defines the ice element: text keys, mana numbers and the shard template that TotemIce copies for
 * each throw.
 */
namespace Simulation;

public class TotemDataBaseIce : TotemDataBase
{
    public const float MANA_MAX_DEFAULT = 100f;

    public Projectile projectileShard = new()
    {
        type = Projectile.Type.TOTEM_ICE_SHARD,
        targetType = Projectile.TargetType.SINGLE_ENEMY,
        durFly = 0.5f,
        path = new ProjectilePathFromAbove(),
        damageMomentTimeRatio = 0.4f,
    };

    public TotemDataBaseIce()
    {
        id = TotemIds.ICE;
        nameKey = "RING_NAME_ICE";
        descKey = "RING_DESC_ICE";
        specialKey = "RING_SPECIAL_ICE";
    }

    public override string GetDesc() => GetDescWithSpecial();

    public float GetManaMax() => MANA_MAX_DEFAULT;

    public float GetManaGatherSpeed() => 50f;

    /// <summary>
    /// With these base numbers a full 100 mana rains for 100 / 40 = 2.5 seconds and pays for 100 /
    /// 4 = 25 shards.
    /// </summary>
    public float GetManaUseSpeed() => 40f;

    public float GetShardReqMana() => 4f;

    public float GetShardAreaR() => 0.3f;
}
