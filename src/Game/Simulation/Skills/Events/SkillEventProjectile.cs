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
        // A record of its own for each shot: the impact takes on the skin that is worn by then.
        VisualEffect? impact = visualEffect?.GetCopy();
        impact?.skinIndex = visualEffect!.skinIndex;
        by.OnEventProjectile(projectileType, targetType, durFly, path, damage, buffs, impact, targetLocked, targetPosition, 1f);
    }
}
