/*
 * Advances an enemy by one time step through its states. Update deals with the end states and
 * death first, then the arrival, then stun and last the attack cycle, and this order decides which
 * state wins within a step. Changes of state go through UpdateState, which zeroes
 * inStateTimeCounter, so each state measures time from its own start. Attacks use two further
 * counters, one for the wait between them and one for the running animation.
 */
namespace Simulation;

/// <summary>The enemy's step: walking in, attacking, being stunned, dying and leaving.</summary>
public partial class Enemy
{
    /// <summary>
    /// Keeps a started attack moving at half speed at least, even when attackSpeed falls to 0.
    /// </summary>
    private const float MIN_ATTACK_ANIMATION_SPEED = 0.5f;
    private const float ATTACK_WAIT_JITTER = 0.1f;
    private const float DEATH_EFFECT_DURATION = 0.6f;

    public override void Update(float dt)
    {
        base.Update(dt);
        inStateTimeCounter += dt;
        switch (state)
        {
            case State.DEAD:
                UpdateDeathEffect();
                return;
            case State.LEFT:
                return;
            // Returns before the check for death, so an enemy on its way out ends as LEFT and not
            // as DEAD.
            case State.LEAVING:
                if (inStateTimeCounter >= data.durLeave)
                    UpdateState(State.LEFT);
                return;
        }

        // TakeDamage drops the loot at once, but the state changes only here, at the next step.
        if (!IsAlive())
        {
            Die();
            return;
        }

        // Each state of the arrival may end in the step that began it.
        if (state == State.SPAWN_NONEXISTANCE)
            UpdateSpawnNonexistance(dt);
        if (state == State.SPAWN_TRANSLATE)
            UpdateSpawnTranslate(dt);
        // Has to follow the walk. UpdateSpawnTranslate ends by putting the enemy at posSpawnEnd,
        // and the landing, run in the same step, moves it back to the share of the way it has
        // really covered.
        if (state == State.SPAWN_DROP)
            UpdateSpawnDrop(dt);

        bool hasStun = HasBuffStun();
        if (state == State.STUN)
        {
            if (!hasStun)
                UpdateState(State.IDLE);
            return;
        }

        // A stun takes hold only once the arrival is over. Entering STUN drops a running attack,
        // and the returns here and above keep the wait for the next one still until the stun ends.
        if (hasStun && state is State.IDLE or State.ATTACK)
        {
            UpdateState(State.STUN);
            world.OnEnemyStunned(this);
            return;
        }

        // Runs during the arrival and the attack too, so the wait counts from the start of the
        // previous attack. A negative attackSpeed stops it instead of turning it back.
        timeCounterAttackWait += Math.Max(0f, statCache.attackSpeed) * dt;
        if (state == State.ATTACK)
            UpdateAttack(dt);
        if (state != State.IDLE)
            return;
        inStateTimeCounter %= LONGEST_REST;
        if (timeCounterAttackWait >= data.durAttackWait)
            TryStartAttack();
    }

    public void UpdateState(State newState)
    {
        if (newState == state)
            return;
        state = newState;
        inStateTimeCounter = 0;
        hasDamagedThisCycle = false;
    }

    public Vector3 GetSpawnPos(float ratio) => posSpawnStart + (posSpawnEnd - posSpawnStart) * ratio;

    /// <summary>Where the enemy will stand, for aiming at it. Faster arrivals and the landing are left out.</summary>
    public Vector3 GetPosAfterTime(float timePass)
    {
        float time;
        if (state == State.SPAWN_NONEXISTANCE)
            time = inStateTimeCounter + timePass - durSpawnNonexistent;
        else if (state == State.SPAWN_TRANSLATE)
            time = inStateTimeCounter + timePass;
        else
            return pos;

        if (time < 0)
            return posSpawnStart;
        return time >= data.durSpawnTranslate ? posSpawnEnd : GetSpawnPos(time / data.durSpawnTranslate);
    }

    /// <summary>The time that the whole way would take at walking speed; the landing covers the rest of it.</summary>
    private float GetWalkDuration() => data.durSpawnTranslate + 0.3f * data.durSpawnDropTranslate;

    private void UpdateSpawnNonexistance(float dt)
    {
        // Update has already added dt once, so an extraSpawnSpeed of 1 doubles the pace of the
        // arrival.
        inStateTimeCounter += extraSpawnSpeed * dt;
        pos = posSpawnStart;
        if (inStateTimeCounter >= durSpawnNonexistent)
            UpdateState(State.SPAWN_TRANSLATE);
    }

    private void UpdateSpawnTranslate(float dt)
    {
        inStateTimeCounter += extraSpawnSpeed * dt;
        if (inStateTimeCounter < data.durSpawnTranslate)
        {
            pos = GetSpawnPos(inStateTimeCounter / GetWalkDuration());
            return;
        }

        pos = posSpawnEnd;
        UpdateState(State.SPAWN_DROP);
        AddSound(data.soundSpawn);
    }

    private void UpdateSpawnDrop(float dt)
    {
        inStateTimeCounter += extraSpawnSpeed * dt;
        if (inStateTimeCounter < data.durSpawnDropTranslate)
        {
            // With 1.7 of walking and 1 of landing movement the whole way takes 2, so 0.85 of it
            // is already walked. The square root makes the rest fast at first: a quarter of the
            // landing movement's time covers half of what is left.
            float walked = data.durSpawnTranslate / GetWalkDuration();
            pos = GetSpawnPos(walked + MathF.Sqrt(inStateTimeCounter / data.durSpawnDropTranslate) * (1f - walked));
        }
        else
        {
            pos = posSpawnEnd;
        }

        if (inStateTimeCounter >= data.durSpawnDrop)
        {
            pos = posSpawnEnd;
            UpdateState(State.IDLE);
        }
    }

    private void UpdateAttack(float dt)
    {
        timeCounterAttackActive += Math.Max(MIN_ATTACK_ANIMATION_SPEED, statCache.attackSpeed) * dt;
        // Tested before the end of the attack, so a step long enough to pass both marks still
        // deals the hit.
        if (!hasDamagedThisCycle && timeCounterAttackActive > data.timeDamage)
            OnAttackDamage();
        if (timeCounterAttackActive > data.durAttackActive)
        {
            UpdateState(State.IDLE);
            numHits++;
        }

        // When the attack has just ended the ratio is above 1, which lets sounds not yet played
        // catch up.
        PlayTimedAttackSounds(timeCounterAttackActive / data.durAttackActive);
    }

    /// <summary>The next wait runs from here, whether a target is found or not.</summary>
    private void TryStartAttack()
    {
        timeCounterAttackActive = 0;
        float jitter = ATTACK_WAIT_JITTER * data.durAttackWait;
        // With a durAttackWait of 2 the counter starts between -0.2 and 0.2, so at speed 1 the
        // next attack comes after 1.8 to 2.2.
        timeCounterAttackWait = GameMath.GetRandomFloat(-jitter, jitter, GameMath.RandType.NoSeed);
        attackTarget = world.GetHeroToAttack();
        if (attackTarget == null || !attackTarget.IsAttackable())
            return;
        UpdateState(State.ATTACK);
        atAttackSound = 0;
    }

    private void OnAttackDamage()
    {
        hasDamagedThisCycle = true;
        UnitHealthy target = attackTarget!;
        Projectile? template = data.dataBase.projectile;
        Projectile? shot = template == null
            ? null
            : new Projectile(this, template.type, template.targetType, target, template.durFly, template.path);

        bool isMissed = GameMath.Roll(statCache.missChance);
        if (isMissed)
            world.AddPastDamage(new GlobalPastDamage(this, new Damage(0) { isMissed = true }));
        // A missed attack goes on with isMissed set, so its projectile still flies.
        var damage = new Damage(GetDamage()) { isMissed = isMissed };
        if (isMissed)
            OnMissed(target, damage);

        if (shot == null)
        {
            world.DamageMain(this, target, damage);
            return;
        }

        shot.damage = damage;
        shot.visualEffect = template!.visualEffect?.GetCopy();
        if (data.dataBase.soundImpact != null)
            shot.soundImpact = new SoundEventSound(SoundType.GAMEPLAY, "", false, 0f, data.dataBase.soundImpact);
        AddProjectile(shot);
    }

    private void PlayTimedAttackSounds(float ratio)
    {
        List<TimedSound> sounds = data.soundsAttack;
        // A loop, since one long step can pass several sounds; it relies on the list being sorted
        // by time.
        while (atAttackSound < sounds.Count && ratio >= sounds[atAttackSound].time)
        {
            Sound sound = sounds[atAttackSound].sound;
            if (sound is SoundVaried varied)
                varied.SetVariation(numHits);
            AddSound(sound);
            atAttackSound++;
        }
    }

    private void Die()
    {
        if (IsBoss())
            world.OnBossKilled();
        else if (IsChest())
            world.OnChestKilled();
        // Must come before UpdateDeathEffect, which measures its delay from the counter that this
        // zeroes.
        UpdateState(State.DEAD);
        RemoveBuffsOnDeath();
        // Comes before the death sound, which carries the same id and would otherwise be cancelled
        // too.
        world.AddSoundEvent(new SoundEventCancelBy(id));
        AddSound(data.soundDeath);
        UpdateDeathEffect();
    }

    private void UpdateDeathEffect()
    {
        if (hasReleasedDeathEffect || inStateTimeCounter <= data.deathEffectTime)
            return;
        hasReleasedDeathEffect = true;
        world.visualEffects.Add(new VisualEffect(VisualEffect.Type.ENEMY_DEATH, DEATH_EFFECT_DURATION)
        {
            pos = pos + AttachmentOffsets.GetDeathEffect(GetName()),
            scale = data.deathEffectScale,
            skinIndex = data.dataBase.GetCorruptednessSkinIndex(),
        });
    }

    private void AddSound(Sound sound) => world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, id, false, 0f, sound));
}
