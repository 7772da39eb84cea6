/*
 * Apply first drains the allies through BuffTools, then sends one projectile at each opponent, and
 * last records a world-wide damage entry for the caster. The drained percentage scales both the
 * projectiles and the recorded figure, so draining nothing leaves both at zero.
 */
namespace Simulation;

/// <summary>Takes health from the other allies and throws it at every opponent.</summary>
public class BuffEventDrainAlliesDamageEnemies : BuffEvent
{
    private const float PROJECTILE_DURATION = 0.3f;

    public double allyDamage;
    public double damagePerRatio;
    public DamageType damageType;
    public bool isPureDamage = true;

    public override void Apply(Unit by, World world)
    {
        // The ratio becomes a percentage: 0.25 drained gives 25, and with GetDamage 10 and
        // damagePerRatio 0.2 each projectile carries 25 * 10 * 0.2 = 50 before any crit.
        double drainedPercent = BuffTools.DrainAllies(by, allyDamage, damageType) * 100;
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
        {
            // Each opponent gets its own Damage object, so one crit roll does not affect the
            // others.
            var damage = new Damage(drainedPercent * by.GetDamage() * damagePerRatio) { isExact = true, type = damageType };
            BuffTools.RollCrit(by, damage);
            var path = new ProjectilePathDemonicSwarm() { heightAddMax = 0.2f };
            world.AddProjectile(new Projectile(
                by, Projectile.Type.WARLOCK_ATTACK, Projectile.TargetType.SINGLE_ENEMY, opponents[i], PROJECTILE_DURATION, path)
            { damage = damage });
        }

        if (by is UnitHealthy caster)
        {
            // The recorded figure leaves out GetDamage and crits: 25 * 0.2 = 5, flagged to be
            // shown as a percentage.
            var shown = new Damage(drainedPercent * damagePerRatio) { showAsPer = true };
            world.AddPastDamage(new GlobalPastDamage(caster, shown) { highlight = true });
        }
    }
}
