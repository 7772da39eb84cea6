namespace Simulation;

public class BuffDataPoisonedDaggers : BuffData
{
    public BuffDataDamage effect;

    /// <summary>A new list each time: the old one may belong to a skill that throws again.</summary>
    public override void OnPreProjectile(Buff buff, Projectile projectile) =>
        projectile.buffs = projectile.buffs == null ? [effect] : [.. projectile.buffs, effect];
}
