namespace Simulation;

/// <summary>Another unit shoots at the caster. No skill has it.</summary>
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

    public override void Apply(Unit by)
    {
        Damage? damage = CreateProjectileDamage(by, damageInDps, damageInTeamDps, damageType, canCrit);
        UnitHealthy? shooter = GetShooter(by);
        shooter?.AddProjectile(new Projectile(
            shooter, projectileType, Projectile.TargetType.SINGLE_ALLY_ANY, by as UnitHealthy, durFly, path)
        {
            damage = damage,
            buffs = buffs,
            visualEffect = visualEffect,
        });
    }

    private UnitHealthy? GetShooter(Unit by) => targetType switch
    {
        Projectile.TargetType.SINGLE_ENEMY => by.world.GetRandomAliveEnemy(),
        Projectile.TargetType.ALL_ENEMIES => null,
        Projectile.TargetType.SINGLE_ALLY_ANY => by.world.GetRandomAliveHeroExcluding(by),
        Projectile.TargetType.SINGLE_ALLY_MIN_HEALTH => by.world.GetAliveHeroWithMinHealthExcluding(by),
        Projectile.TargetType.SINGLE_ALLY_ANY_SELF => by.world.GetRandomAliveHeroExcluding(by) ?? by as Hero,
        _ => throw new NotImplementedException(),
    };
}
