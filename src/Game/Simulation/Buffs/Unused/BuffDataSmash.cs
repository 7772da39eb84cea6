/*
 * Gives outgoing projectiles area damage on top of their main damage, and adds to the totem's
 * charge requirement.
 */
namespace Simulation;

public class BuffDataSmash : BuffData
{
    public const float areaR = 0.3f;

    public double areaDamageRatio;
    public int chargeReqAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        totEffect.totemChargeReqAdd += chargeReqAdd;

    public override void OnPreProjectile(Buff buff, Projectile projectile)
    {
        // Area damage is computed from the main damage, so a projectile without any is left
        // unchanged.
        if (projectile.damage == null)
            return;
        projectile.damageAreaR = areaR;
        // A main hit of 100 with a ratio of 0.5 gives 50 area damage.
        projectile.damageArea = new Damage(projectile.damage.amount * areaDamageRatio);
    }
}
