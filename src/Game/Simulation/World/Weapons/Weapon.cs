namespace Simulation;

/// <summary>
/// A hero's attack cycle: wait, pick a target, strike at a fixed moment of the attack. Definitions hold templates;
/// every hero swings a copy of its own, driven by the hero's state machine.
/// </summary>
public abstract class Weapon
{
    // However slow the cycle is, an attack never plays slower than this.
    private const float ANIM_SPEED_MIN = 0.5f;

    public DamageType damageType;
    public Hero by;
    public World world;
    /// <summary>Attacks finished; chooses strike moments, sounds and the look of shots.</summary>
    public int numHits;
    public int atSound;
    public List<TimedSound>? soundsAttack;
    public int id;
    public int[]? projectileIndexPattern;

    public float durAttack;
    /// <summary>Seconds from the start of one attack to the next at attack speed 1.</summary>
    public float durWait;
    public float damageMoment;
    public bool isActive;
    public float attackTime;
    public float waitTime;
    /// <summary>The blow or throw of this attack has happened.</summary>
    public bool hasDamaged;
    public UnitHealthy? target;

    public void SetTiming(float durAttack, float damageMoment, float durAdditionalWait)
    {
        this.durAttack = durAttack;
        this.damageMoment = damageMoment;
        durWait = durAttack + durAdditionalWait;
    }

    public virtual void Init(Hero by, World world)
    {
        this.by = by;
        this.world = world;
        ResetState();
    }

    /// <summary>A fresh weapon of the same make; lists and sounds are shared.</summary>
    public Weapon Clone()
    {
        var copy = (Weapon)MemberwiseClone();
        copy.by = null!;
        copy.world = null!;
        copy.target = null;
        copy.ResetState();
        return copy;
    }

    protected virtual void ResetState()
    {
        numHits = 0;
        atSound = 0;
        isActive = false;
        attackTime = 0f;
        waitTime = 0f;
        hasDamaged = false;
    }

    public double GetDps() => by.statCache.damage / durWait;

    /// <summary>The fill of the hero's weapon bar, -1 for none.</summary>
    public virtual float GetBarTimeRatio() => -1f;

    public virtual float GetAnimTimeRatio() => attackTime / durAttack;

    public virtual void UpdateActive(float dt)
    {
        Wait(dt);
        UpdateAttack(dt);
    }

    public virtual void UpdatePassive(float dt) => Wait(dt);

    public virtual void OnDied()
    {
        isActive = false;
        attackTime = 0f;
        waitTime = 0f;
        hasDamaged = false;
    }

    /// <summary>The weapon stays active: the attack replays from its start when the hero is free again, but strikes only once.</summary>
    public virtual void OnInterrupted()
    {
        attackTime = 0f;
        waitTime = 0f;
    }

    public bool IsActive() => isActive;

    public virtual void TryActivate()
    {
        if (waitTime >= durWait)
            StartWithTarget();
    }

    public virtual bool IsOverheated() => false;

    public virtual float GetOverheatTimeLeft() => 0f;

    public virtual void Cool(float coolRatio)
    {
    }

    public virtual void CancelCurrentOverheat()
    {
    }

    public virtual bool IsReloading() => false;

    public virtual float GetReloadTimeRatio() => -1f;

    public int GetNumHits() => numHits;

    public int GetProjectileIndex() =>
        projectileIndexPattern == null || projectileIndexPattern.Length == 0
            ? 0
            : projectileIndexPattern[numHits % projectileIndexPattern.Length];

    public void OnAttackTargetChanged(UnitHealthy? oldTarget, UnitHealthy? newTarget) =>
        by.OnAttackTargetChanged(oldTarget, newTarget);

    public void PlayTimedSounds(float attackTimeRatio)
    {
        while (soundsAttack != null && atSound < soundsAttack.Count && attackTimeRatio >= soundsAttack[atSound].time)
        {
            Sound sound = soundsAttack[atSound].sound;
            if (sound is SoundVaried varied)
                varied.SetVariation(numHits);
            AddSound(sound);
            atSound++;
        }
    }

    protected SoundEventSound CreateSoundEvent(Sound sound) => new(SoundType.GAMEPLAY, by.GetId(), false, 0f, sound);

    protected void AddSound(Sound sound) => world.AddSoundEvent(CreateSoundEvent(sound));

    protected void Wait(float dt) => waitTime += Math.Max(0f, by.statCache.attackSpeed) * dt;

    protected void UpdateAttack(float dt)
    {
        attackTime += GetAnimSpeed() * dt;
        if (attackTime > GetDamageMoment() && !hasDamaged)
        {
            hasDamaged = true;
            Strike();
        }
        if (attackTime > durAttack)
            EndAttack();
        PlayTimedSounds(attackTime / durAttack);
    }

    protected virtual float GetDamageMoment() => damageMoment;

    /// <summary>The blow or throw, once an attack.</summary>
    protected abstract void Strike();

    protected virtual void StartAttack()
    {
        isActive = true;
        attackTime = 0f;
        waitTime = 0f;
        atSound = 0;
    }

    protected virtual void EndAttack()
    {
        attackTime = 0f;
        hasDamaged = false;
        isActive = false;
        numHits++;
    }

    protected void StartWithTarget()
    {
        if (target != null && target.IsAlive())
        {
            StartAttack();
            return;
        }
        UnitHealthy? oldTarget = target;
        target = world.GetRandomAliveEnemy();
        if (target != null)
            StartAttack();
        if (target != oldTarget)
            OnAttackTargetChanged(oldTarget, target);
    }

    protected bool HasLostTarget() => target == null || !target.IsAlive() || !target.IsOnWorld();

    /// <summary>Rolls miss and crit of one attack; a miss shows over the attacker.</summary>
    protected Damage RollDamage()
    {
        bool isMissed = GameMath.Roll(by.GetMissChance());
        if (isMissed)
            world.AddPastDamage(new GlobalPastDamage(by, new Damage(0, false, false, true, false)));
        double amount = by.GetDamage();
        bool isCrit = GameMath.Roll(by.GetCritChance());
        if (isCrit)
            amount *= by.GetCritFactor();
        return new Damage(amount, isCrit, false, isMissed, false) { type = damageType };
    }

    /// <summary>A blow at the target, or at another enemy when it is gone; false when none is left.</summary>
    protected bool StrikeTarget()
    {
        if (HasLostTarget())
        {
            UnitHealthy? oldTarget = target;
            target = world.GetRandomAliveEnemy();
            if (target == null)
                return false;
            if (target != oldTarget)
                OnAttackTargetChanged(oldTarget, target);
        }
        UnitHealthy struck = target!;
        Damage damage = RollDamage();
        if (damage.isMissed)
            by.OnMissed(struck, damage);
        world.OnPreAttack(by, damage, null);
        world.OnWeaponUsed(by);
        world.DamageMain(by, struck, damage);
        return true;
    }

    /// <summary>Keeps the target while it can be hit, else takes another; with no enemy left the shot flies without one.</summary>
    protected void RetargetThrow()
    {
        if (!HasLostTarget())
            return;
        UnitHealthy? oldTarget = target;
        target = world.GetRandomAliveEnemy();
        if (target != oldTarget)
            OnAttackTargetChanged(oldTarget, target);
    }

    // Fast cycles play at normal speed as long as the attack fits before the next one, and just fast enough when it does not.
    private float GetAnimSpeed()
    {
        float speed = by.statCache.attackSpeed;
        if (speed <= 1f)
            return Math.Max(ANIM_SPEED_MIN, speed);
        float tillNext = (durWait - waitTime) / speed;
        if (tillNext <= 0f)
            return float.MaxValue;
        float remaining = durAttack - attackTime;
        return remaining > tillNext ? remaining / tillNext : 1f;
    }
}
