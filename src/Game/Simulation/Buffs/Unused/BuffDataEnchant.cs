/*
 * Attaches a defense effect to outgoing projectiles and raises the totem's charge requirement.
 */
namespace Simulation;

public class BuffDataEnchant : BuffData
{
    public BuffDataDefense effect;
    public int chargeReqAdd;

    public override void OnPreProjectile(Buff buff, Projectile projectile)
    {
        // A projectile may have no list yet; the same effect object is added to each one.
        projectile.buffs ??= [];
        projectile.buffs.Add(effect);
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemChargeReqAdd += chargeReqAdd;
}
