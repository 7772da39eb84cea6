namespace Simulation;

/// <summary>A rule that bends a rift; lives as long as the rift world, so its timers run on from run to run.</summary>
public abstract class RiftEffect
{
    /// <summary>Added to the rift's base enemy power.</summary>
    public abstract float difficultyFactor { get; }

    public abstract string GetDesc();

    public virtual void Apply(World world, float dt)
    {
    }

    public virtual void OnRiftSetup(World world, ChallengeRift riftChallenge, TotemDataBase? totem, List<Rune>? wornRunes, HeroDataBase[] heroesData, List<Gear> gears)
    {
    }

    public virtual void OnPreDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
    {
    }

    public virtual void OnPostDamage(World world, Unit? damager, UnitHealthy damaged, Damage damage)
    {
    }

    public virtual void OnDeathAny(Unit unit)
    {
    }

    public virtual void OnCollectDrop(Drop drop, World world)
    {
    }

    public virtual void OnEnemyStunned(Enemy enemy, World world)
    {
    }

    public virtual void OnPreAttack(Hero by, Damage newDamage, Projectile? projectile)
    {
    }

    /// <summary>Filters the candidates of a charm draft.</summary>
    public virtual List<CharmEffectData> OnCharmDraft(List<CharmEffectData> list) => list;
}
