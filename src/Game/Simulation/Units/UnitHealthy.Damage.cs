namespace Simulation;

public abstract partial class UnitHealthy
{
    /// <summary>Every hit lands here. What hooks and factors make of it stays in <paramref name="damage"/>.</summary>
    public virtual void TakeDamage(Damage damage, Unit? by, double minHealth)
    {
        if (damage.isMissed || !IsAlive())
            return;

        if (!damage.isPure)
        {
            if (IsInvulnerable())
                damage.amount = 0;
            if (GameMath.Roll(statCache.dodgeChance))
            {
                damage.isDodged = true;
                damage.amount = 0;
                if (by != null)
                {
                    OnDodged(by, damage);
                    world.OnUnitDodged(this, by, damage);
                }
            }
        }
        if (by != null)
            OnPreTakeDamage(by, damage);

        Enemy? struckByHero = by is Hero ? this as Enemy : null;
        double factor = statCache.damageTakenFactor;
        if (struckByHero != null)
            factor += PlayfabManager.extraDamageTakenFromHeroes + statCache.extraDamageTakenFromHeroesFactor;
        double amount = factor * damage.amount;
        damage.amount = amount > 0 ? amount : 0;

        double ratio = damage.amount / statCache.healthMax;
        if (struckByHero != null)
            struckByHero.percentageDamageTakenFromHeroes += GameMath.Clamp(ratio, 0, 1);
        if (shieldRatio > ratio)
        {
            shieldRatio -= ratio;
            ratio = 0;
        }
        else if (shieldRatio > 0)
        {
            ratio -= shieldRatio;
            shieldRatio = 0;
        }

        healthRatio = Math.Max(minHealth, healthRatio - ratio);
        if (healthRatio <= 0)
            AnnounceDeath(by);
        if (by != null)
            OnTakenDamage(by, damage);
        if (!damage.dontShow)
        {
            lastDamage = new PastDamage(damage);
            pastDamages.Enqueue(lastDamage);
            world.AddPastDamage(new GlobalPastDamage(this, damage));
        }
    }

    private void AnnounceDeath(Unit? by)
    {
        by?.OnKilled(this);
        OnDeathSelf();
        bool isEnemy = this is Enemy;
        if (isEnemy)
            world.dailyQuestKilledEnemyCounter++;

        world.totem?.OnDeathAny(this);
        List<Hero> heroes = world.heroes;
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i] != this)
                heroes[i].OnDeathAny(this);
        }
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i] != this)
                enemies[i].OnDeathAny(this);
        }

        IReadOnlyList<UnitHealthy> allies = GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] != this)
                allies[i].OnDeathAlly(this);
        }
        IReadOnlyList<UnitHealthy> opponents = GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            opponents[i].OnOpponentDeath(this);

        if (isEnemy)
            world.totem?.OnOpponentDeath(this);
        else
            world.totem?.OnDeathAlly(this);
    }
}
