namespace Simulation;

/// <summary>The hero's step: fighting, changing weapons, dying and coming back.</summary>
public partial class Hero
{
    private const float REVIVE_SOUND_LEAD = 1f;
    private const float REVIVING_DURATION = 0.65f;

    public override void Update(float dt)
    {
        base.Update(dt);
        inStateTimeCounter += dt;
        blackCurtainTimeCounter += dt;
        if (state != State.DEAD && !IsAlive())
            Die();
        if (state == State.DEAD)
        {
            UpdateDead(dt);
            return;
        }

        if (IsChangingWeapon() && inStateTimeCounter >= durWeaponChange)
            UpdateState(State.IDLE);
        if (state == State.IDLE)
            UpdateIdle(dt);
        if (state == State.ATTACK)
            UpdateAttack(dt);
        // In some rifts his own blow may have killed him.
        if (state == State.IDLE && IsAlive() && !IsWorldRaining())
            TryActivateAutoSkill();
        UpdateActiveSkill(dt);
        UpdateSkillCooldowns(dt);
    }

    /// <summary>Every change of state goes through here, except a restored death.</summary>
    public void UpdateState(State newState)
    {
        if (newState == state)
            return;
        if (state == State.ATTACK && newState != State.IDLE)
            weapon.OnInterrupted();
        if (state == State.IDLE && GameMath.Roll(1f))
            idleChanger++;
        state = newState;
        inStateTimeCounter = 0;
    }

    public void ChangeWeaponToTemp(float dur, Weapon tempWeapon)
    {
        weapon = tempWeapon;
        durWeaponChange = dur;
        // An earlier change back may still wait for the end of an attack.
        isToChangeToOrigWeapon = false;
        tempWeapon.Init(this, world);
        UpdateState(State.WEAPON_CHANGE_TO_TEMP);
    }

    /// <summary>The change itself waits for a step in which the hero idles.</summary>
    public void ChangeWeaponToOrig(float dur)
    {
        durWeaponChange = dur;
        isToChangeToOrigWeapon = true;
    }

    public void InterruptWeapon() => weapon.OnInterrupted();

    public void Revive()
    {
        SetHealthFull();
        TakeOwnWeapon();
        AddBuff(world.activeChallenge.buffDataReviveInvulnerability, 0, false);
        UpdateState(State.IDLE);
        world.OnHeroRevived(this);
        IReadOnlyList<UnitHealthy> allies = GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] != this)
                allies[i].OnReviveAlly(this);
        }
    }

    public float GetReviveDuration() => statCache.reviveDur;

    public float GetTillReviveTime() => state == State.DEAD ? statCache.reviveDur - inStateTimeCounter : 0;

    /// <summary>Puts the hero among the dead with this much time left; used for restored heroes, so nothing is announced.</summary>
    public void SetTillReviveTime(float time)
    {
        if (time <= 0)
            return;
        state = State.DEAD;
        inStateTimeCounter = statCache.reviveDur - time;
    }

    public void DecreaseDeadWaitTime(float time)
    {
        if (state == State.DEAD)
            inStateTimeCounter += time;
    }

    private bool IsChangingWeapon() => state is State.WEAPON_CHANGE_TO_TEMP or State.WEAPON_CHANGE_TO_ORIG;

    private bool IsWorldRaining() => world.isRainingGlory || world.isRainingDuck;

    private void TakeOwnWeapon()
    {
        isToChangeToOrigWeapon = false;
        weapon = data.dataBase.weapon.Clone();
        weapon.Init(this, world);
    }

    private void Die()
    {
        runningSkill = null;
        ClearNonpermenantBuffs();
        UpdateState(State.DEAD);
        world.AddSoundEvent(new SoundEventCancelBy(GetId()));
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, GetId(), false, 0f, soundDeath));
        if (GameMath.Roll(0.4f))
            world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, GetId(), true, 999f, soundVoDeath));
    }

    private void UpdateDead(float dt)
    {
        float timeBefore = inStateTimeCounter - dt;
        inStateTimeCounter += (buffTotalEffect.reviveSpeedFactor - 1f) * dt + (world.buffTotalEffect.reviveSpeed - 1f) * dt;
        if (world.activeChallenge.heroesCanRevive && inStateTimeCounter >= statCache.reviveDur)
            Revive();
        weapon.UpdatePassive(dt);

        float soundTime = statCache.reviveDur - REVIVE_SOUND_LEAD;
        if (timeBefore > soundTime || inStateTimeCounter <= soundTime)
            return;
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, GetId(), false, 0f, soundRevive));
        if (GameMath.Roll(0.3f))
            world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, GetId(), true, 0f, soundVoRevive));
    }

    private void UpdateIdle(float dt)
    {
        inStateTimeCounter %= LONGEST_REST;
        if (isToChangeToOrigWeapon)
        {
            TakeOwnWeapon();
            UpdateState(State.WEAPON_CHANGE_TO_ORIG);
        }

        if (IsWorldRaining() || world.activeChallenge.state != Challenge.State.ACTION)
            return;
        weapon.TryActivate();
        if (weapon.IsActive())
            UpdateState(State.ATTACK);
        else
            weapon.UpdatePassive(dt);
    }

    private void UpdateAttack(float dt)
    {
        weapon.UpdateActive(dt);
        if (!weapon.IsActive())
            UpdateState(State.IDLE);
    }
}
