namespace Simulation;

public class SkillEventDrainProjectile : SkillEvent
{
    public Projectile.Type projectileType;
    public Projectile.TargetType targetType;
    public float durFly;
    public ProjectilePath path;
    public bool canCrit;
    public DamageType damageType;
    public List<BuffData>? buffs;
    public double damageInDps;
    public double damageInTeamDps;
    public VisualEffect? visualEffect;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
