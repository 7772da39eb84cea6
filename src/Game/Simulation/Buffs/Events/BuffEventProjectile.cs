namespace Simulation;

public class BuffEventProjectile : BuffEvent
{
    public Projectile.Type projectileType;
    public Projectile.TargetType targetType = Projectile.TargetType.SINGLE_ENEMY;
    public float durFly;
    public float damageTimeRatio = 1;
    public ProjectilePath path;
    public List<BuffData>? buffs;
    public double damageInDps;
    public double damageInTeamDps;
    public bool canCrit;
    public VisualEffect? visualEffect;
    public DamageType damageType;

    public override void Apply(Unit by, World world)
    {
        var damage = new Damage(BuffTools.GetDamageAmount(by, damageInDps, damageInTeamDps)) { type = damageType };
        if (canCrit)
            BuffTools.RollCrit(by, damage);
        by.OnEventProjectile(projectileType, targetType, durFly, path, damage, buffs, visualEffect, false, Vector3.Zero, damageTimeRatio);
    }
}
