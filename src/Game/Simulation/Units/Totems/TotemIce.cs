/*
 * Runs a totem with three states, told apart by isGatheringMana and mana: idle, gathering while
 * held, and raining until the mana is gone. UpdateTotem handles one state per call, so a release
 * stops the gathering and the rain begins with the next update. RainShards moves mana into
 * manaSpent, and each time that covers a shard's price ThrowShard drops one at a random point.
 */
namespace Simulation;

/// <summary>Gathers mana while the player holds and rains shards when released.</summary>
public class TotemIce : Totem
{
    private const float MANA_AT_START = 5f;

    public TotemDataIce data;
    public float mana;
    /// <summary>Mana used and not yet turned into shards.</summary>
    public float manaSpent;
    public bool isGatheringMana;
    public Vector3 posManaGather;
    /// <summary>Seconds since gathering began; counts down while it does not go on.</summary>
    public float timeManaGather = float.NegativeInfinity;
    public bool isHoldingWhileRaining;

    public TotemIce(TotemDataBaseIce dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, level, xp, world)
    {
        data = new TotemDataIce(dataBase, GetProgress());
        UpdateStats(0f);
    }

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemIce(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override TotemData GetData() => data;

    /// <summary>
    /// Mana given to an idle totem starts a rain at its next update, since any mana outside
    /// gathering is spent.
    /// </summary>
    public override void AddIceMana(float amount) => mana = Math.Min(mana + amount, GetManaMax());

    public bool IsUsingMana() => mana > 0f && !isGatheringMana;

    public float GetManaMax() => statCache.totemIceManaMax;

    public float GetManaGatherSpeed() => statCache.totemIceManaGatherSpeed;

    public float GetManaUseSpeed() => statCache.totemIceManaUseSpeed;

    public float GetShardReqMana() => statCache.totemIceShardReqMana;

    public float GetShardAreaR() => statCache.damageAreaRFactor * data.GetShardAreaR();

    public override void UpdateTotem(float dt, Taps? taps, bool autoTap)
    {
        base.UpdateTotem(dt, taps, autoTap);
        isHoldingWhileRaining = false;
        // This shard costs no mana and falls in whatever state the totem is.
        if (buffTotalEffect.totemHasShotAuto)
            ThrowShard();

        bool hasTap = taps != null && taps.HasAny();
        if (isGatheringMana)
        {
            // A player may hold on at full mana, while automatic gathering ends there so that the
            // rain can start.
            if (hasTap || (autoTap && mana < GetManaMax()))
                GatherMana(dt, autoTap ? Taps.ICE_RING_AUTO_CHARGE_POS : taps!.GetAny());
            else
                StopGathering();
        }
        else if (mana > 0f)
        {
            isHoldingWhileRaining = autoTap || hasTap;
            RainShards(dt);
            timeManaGather -= dt;
        }
        else if (autoTap || hasTap)
        {
            timeManaGather = 0f;
            isGatheringMana = true;
            // Even the briefest tap leaves something to rain: at 4 mana a shard, 5 gives one shard
            // and leaves 1 in manaSpent.
            mana = MANA_AT_START;
            AddSound(new SoundTotemIceCharge());
        }
        else
        {
            timeManaGather -= dt;
        }
    }

    private void GatherMana(float dt, Vector3 pos)
    {
        mana = Math.Min(GetManaMax(), mana + GetManaGatherSpeed() * dt);
        // Exact comparison works because Math.Min returns the maximum itself once it is reached.
        if (mana == GetManaMax())
            OnIceManaFull();
        timeManaGather += dt;
        posManaGather = pos;
    }

    private void StopGathering()
    {
        isGatheringMana = false;
        timeManaGather = 0f;
        // Goes out before the end sound, so the cancel by this id precedes it.
        world.AddSoundEvent(new SoundEventCancelBy(GetId()));
        AddSound(new SoundSimple(SoundArchieve.inst.totemIceChargeEnd, 1f));
    }

    private void RainShards(float dt)
    {
        float used = GetManaUseSpeed() * dt;
        // Never counts more than the mana that is left: with 0.5 left and 0.7 used, only 0.5 goes
        // towards shards.
        manaSpent += Math.Min(mana, used);
        // The factor slows the drain but not manaSpent: at 0.5, 100 mana pays for about 50 shards
        // at 4 each instead of 25.
        mana -= used * buffTotalEffect.totemIceManaSpendSpeedFactor;
        if (mana <= 0f)
        {
            OnAfterIceShardRain();
            mana = 0f;
        }
        // One long update may owe several shards; what is too little for another stays for the
        // next rain.
        while (manaSpent >= GetShardReqMana())
        {
            manaSpent -= GetShardReqMana();
            ThrowShard();
        }
    }

    public void ThrowShard()
    {
        Projectile projectile = data.projectileShard.GetCopy();
        projectile.by = this;
        projectile.damageArea = RollHit(buffTotalEffect.damageAreaFactor);
        projectile.damageAreaR = GetShardAreaR();
        Vector3 impact = GetRandomImpactPoint();
        projectile.InitPath(impact, impact);
        projectile.soundImpact = CreateSoundEvent(new SoundVariedSimple(SoundArchieve.inst.totemIceStrikes, 0.6f));
        AddProjectile(projectile);
    }
}
