/*
 * Fires a few rockets one after the other, each aimed at all enemies. CreateBuff passes the count
 * and damage of the charm's level on, and CharmBuffBurst calls Emit at each delay while the charm
 * is active.
 */
namespace Simulation;

/// <summary>Rockets that hit all enemies.</summary>
public sealed class CharmEffectBootlegFireworks() : CharmEffectData(
    CharmIds.BootlegFireworks, "CHARM_BOOTLEG_FIREWORKS", numPacksRequired: NEVER, CharmTrigger.SHIELD_HEROES, CharmNumber.Count(5),
    CharmNumber.Percent(0.8, perStep: 0.2),
    // A fourth one would find the charm's time up.
    CharmNumber.Count(2, perMilestone: 1, most: 3))
{
    protected override CharmBuff CreateBuff() => new CharmBuffBootlegFireworks(totalNumTimes: Count(1), teamDamageToDeal: Number(0));
}

public sealed class CharmBuffBootlegFireworks(int totalNumTimes, double teamDamageToDeal) : CharmBuffBurst(totalNumTimes, HIT_TIME_DELAY)
{
    /// <summary>
    /// With durActive at 2 seconds, rockets leave at about 0.6, 1.2 and 1.8; changing this delay
    /// also changes how many fit in.
    /// </summary>
    private const float HIT_TIME_DELAY = 0.6f;

    /// <summary>
    /// Team damage is worked out anew for each rocket, at the moment it is thrown.
    /// </summary>
    protected override void Emit() => Throw(
        new Projectile(null, Projectile.Type.BOMBERMAN_FIREWORK, Projectile.TargetType.ALL_ENEMIES, null, 0.95f, new ProjectilePathLinear())
        {
            endPointOffset = GetRandomPoint(-0.2f, 0.2f, -0.2f, 0.2f),
            visualVariation = 1,
            damageMomentTimeRatio = 0.65f,
            damage = GetTeamDamage(teamDamageToDeal, DamageType.SKILL),
        });
}
