namespace Simulation;

/// <summary>A charm at work in a rift: charges from the world's events and fires when full.</summary>
public abstract partial class CharmBuff
{
    private const float MAX_PROGRESS_WHILE_ACTIVE = 0.99f;

    public World world;
    public CharmEffectData charmData;

    /// <summary>What one counted event adds to <see cref="progress"/>.</summary>
    public float pic;

    public float progress;
    public CharmBuffState state;
    public float durActive = 2f;
    public float stateTime;

    public virtual void Update(float dt) => throw new NotImplementedException();

    public virtual void OnHeroRevived(Hero hero)
    {
    }

    public virtual void OnPreDamage(Unit? damager, UnitHealthy damaged, Damage damage)
    {
    }

    public virtual void OnPostDamage(Unit? damager, UnitHealthy damaged, Damage damage)
    {
    }

    public virtual void OnDeathAny(Unit unit)
    {
    }

    public virtual void OnEnemyStunned(Enemy enemy)
    {
    }

    public virtual void OnHeroShielded(Hero hero)
    {
    }

    public virtual void OnHeroHealed(Hero hero, double ratioHealed)
    {
    }

    public virtual void OnDodgeAny(Unit dodger)
    {
    }

    public virtual void OnAbilityCast(Skill skill)
    {
    }

    public virtual void OnCollectGold()
    {
    }

    public virtual void OnWavePassed()
    {
    }

    public virtual void OnAnyCharmTriggered(World world, CharmBuff charmBuff)
    {
    }

    public virtual void OnWeaponUsed(Hero hero)
    {
    }

    public void AddProgress(float dp) => throw new NotImplementedException();
    public float GetProgress() => progress;
    public float GetActivationStateRate() => throw new NotImplementedException();
}
