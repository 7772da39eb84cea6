namespace Simulation;

/// <summary>A unit that can be hurt. Health and shield are shares of the maximum health, so a stronger maximum keeps the ratio.</summary>
public abstract partial class UnitHealthy(World world) : Unit(world)
{
    // The smallest health that drains which must not kill leave behind.
    private const double MIN_HEALTH_ALIVE = 1e-10;

    public double healthRatio;
    public double shieldRatio;
    public float shieldTimeLeft;
    public Queue<PastDamage> pastDamages = new();
    public PastDamage? lastDamage;

    /// <summary>Where projectiles aim, from the unit's position.</summary>
    public abstract Vector3 GetProjectileTargetOffset();

    public abstract float GetProjectileTargetRandomness();

    /// <summary>Still in its world's list.</summary>
    public abstract bool IsOnWorld();

    public virtual void Heal(double healRatio)
    {
        if (healthRatio + healRatio > 1)
            healRatio = 1 - healthRatio;
        if (healRatio > 0)
        {
            healthRatio += healRatio;
            world.OnUnitHealed(this, healRatio);
        }
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        UpdatePastDamages(dt);
        if (!IsAlive())
            return;
        Heal(statCache.healthRegen * dt);
        if (shieldRatio > 0)
        {
            shieldTimeLeft -= dt;
            if (shieldTimeLeft <= 0f)
                shieldRatio = 0;
        }
        else
        {
            shieldTimeLeft = 0f;
        }
    }

    private void UpdatePastDamages(float dt)
    {
        if (lastDamage != null)
            lastDamage.time += dt;
        // While it is queued the newest hit ages twice as fast.
        foreach (PastDamage pastDamage in pastDamages)
            pastDamage.time += dt;
        while (pastDamages.Count > 0 && pastDamages.Peek().time > PastDamage.MAX_TIME)
            pastDamages.Dequeue();
    }

    public double GetHealthMax() => statCache.healthMax;

    public double GetHealthRegen() => statCache.healthRegen;

    public double GetDamageTakenFactor() => statCache.damageTakenFactor;

    public float GetDodgeChance() => statCache.dodgeChance;

    /// <summary>How strongly this unit draws the enemies' attacks.</summary>
    public float GetTaunt() => 1f + buffTotalEffect.tauntAdd;

    public bool IsAttackable() => healthRatio > 0;

    public bool IsAlive() => healthRatio > 0;

    public bool HasZeroHealth() => healthRatio == 0;

    public bool HasFullHealth() => healthRatio >= 1;

    public double GetHealthRatio() => healthRatio;

    public void SetHealthRatio(double healthRatio) => this.healthRatio = healthRatio;

    public void SetHealthFull() => healthRatio = 1;

    public double GetHealth() => healthRatio * statCache.healthMax;

    public double GetShieldRatio() => shieldRatio;

    public bool HasZeroShield() => shieldRatio == 0;

    public float GetShieldTimeLeft() => shieldTimeLeft;

    public void GainShield(double ratio, float dur)
    {
        if (!IsAlive())
            return;
        shieldRatio = Math.Min(1, shieldRatio + ratio);
        world.OnUnitShielded(this);
        shieldTimeLeft = Math.Max(shieldTimeLeft, dur);
    }

    /// <summary>A drain: no hooks, no number, never deadly.</summary>
    public void DecrementHealthRatioWithoutKilling(double ratio) => healthRatio = Math.Max(MIN_HEALTH_ALIVE, healthRatio - ratio);

    public bool IsAlly(Unit unit)
    {
        IReadOnlyList<UnitHealthy> allies = GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (ReferenceEquals(allies[i], unit))
                return true;
        }
        return false;
    }
}
