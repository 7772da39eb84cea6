namespace Simulation;

public class SkillEventProjectile : SkillEvent
{
    public Projectile.Type projectileType;
    public Projectile.TargetType targetType;
    public float durFly;
    public ProjectilePath path;
    public bool canCrit;
    public bool targetLocked;
    public DamageType damageType;
    public Vector3 targetPosition;
    public List<BuffData>? buffs;
    public double damageInDps;
    public double damageInTeamDps;
    public VisualEffect? visualEffect;

    public override void Apply(Unit by)
    {
        Damage? damage = CreateProjectileDamage(by, damageInDps, damageInTeamDps, damageType, canCrit);
        by.OnEventProjectile(projectileType, targetType, durFly, path, damage, buffs, visualEffect, targetLocked, targetPosition, 1f);
    }
}
