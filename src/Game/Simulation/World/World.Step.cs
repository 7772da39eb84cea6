namespace Simulation;

public partial class World
{
    public const float duckInitPeriod = 1f;

    // A tap this close to a lying drop picks it up.
    private const float DROP_TAP_R2 = 0.0324f;

    private readonly List<Drop> collectedDrops = [];
    private readonly List<SkillIndex> upgradableSkills = [];

    /// <summary>
    /// One step. Three clocks run in it: the real one, the one of the time warp, and that one slowed while a hero's
    /// ultimate darkens the scene.
    /// </summary>
    public void Update(float dt, Taps? taps)
    {
        dtUnwarp = dt;
        float dtWarped = dt;
        if (timeWarpTimeLeft > 0f)
        {
            dtWarped = dt * timeWarpSpeed;
            timeWarpTimeLeft = Math.Max(timeWarpTimeLeft - dt, 0f);
        }

        hasJustActivatedAdDragon = taps != null && IsAdDragonTapped(taps);
        hasJustActivatedCurencyDragon = false;
        timeSinceStartup += dtWarped;
        UpdatePastDamageBurst(dtWarped);
        UpdateBlackCurtain();

        bool hasAnyRingTap = false;
        if (taps != null)
        {
            for (int i = 0; i < selfTaps.Count; i++)
                taps.AddNewSimPos(selfTaps[i]);
            selfTaps.Clear();
        }
        UpdateCurrencyDragons(dt, taps);
        if (taps != null)
            hasAnyRingTap = taps.HasAtLeastOneNew() && !hasJustActivatedAdDragon && !hasJustActivatedCurencyDragon;

        UpdateBuffEffect(dtWarped, hasAnyRingTap);
        UpdateRiftEffects(dtWarped);
        UpdateUnitStats(dtWarped);

        float blackCurtainTimeFactor = 1f - 0.75f * blackCurtainRatio;
        float dtSlowed = dtWarped * blackCurtainTimeFactor;
        activeChallenge.Update(dtSlowed);
        UpdateAdDragon(dt);
        bool areTapsForTotem = !hasJustActivatedAdDragon && !hasJustActivatedCurencyDragon
            && activeChallenge.state == Challenge.State.ACTION;
        UpdateTotem(dtSlowed, areTapsForTotem ? taps : null);
        UpdateHeroes(dtWarped, blackCurtainTimeFactor);
        UpdateProjectiles(dtSlowed);
        UpdateTreasureDrops(dtSlowed);
        UpdateSwarmDragons(dtSlowed);
        UpdateDrops(dtSlowed, taps);
        UpdatePastDamages(dtWarped);
        UpdateFutureDamages(dtWarped);
        UpdateVisualEffects(dtWarped);
        UpdateVisualLineEffects(dtWarped);
        UpdateMaxStageReached();
        if (activeChallenge is ChallengeRift)
            UpdateCharmBuffs(dtWarped);

        if (isRainingGlory && drops.Count == 0)
            OnRainGloryComplete();
        if (isRainingDuck && !HasActiveDuck())
            UpdateDuck(dtWarped);
    }

    private void UpdatePastDamageBurst(float dt)
    {
        pastDamageTimer -= dt;
        if (pastDamageTimer < 0f)
        {
            numPastDamages = 0;
            pastDamageTimer = 0f;
        }
        if (highestDamageBefore > 100)
            highestDamageBefore *= 0.997;
    }

    private void UpdateBlackCurtain()
    {
        blackCurtainRatio = 0f;
        for (int i = 0; i < heroes.Count; i++)
            blackCurtainRatio = Math.Max(blackCurtainRatio, heroes[i].GetBlackCurtainRatio());
    }

    public void UpdateRiftEffects(float dt)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.riftEffects.Count; i++)
            rift.riftEffects[i].Apply(this, dt);
    }

    public void UpdateUnitStats(float dt)
    {
        totem?.UpdateStats(dt);
        for (int i = 0; i < heroes.Count; i++)
            heroes[i].UpdateStats(dt);
        List<Enemy> enemies = activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            enemies[i].UpdateStats(dt);
    }

    public void UpdateTotem(float dt, Taps? taps)
    {
        if (totem == null)
            return;
        bool isAutoTap = autoTapTimeLeft > 0f;
        autoTapTimeLeft = Math.Max(autoTapTimeLeft - dt, 0f);
        totem.UpdateTotem(dt, taps, isAutoTap);
    }

    public void UpdateHeroes(float dt, float blackCurtainTimeFactor)
    {
        for (int i = 0; i < heroes.Count; i++)
        {
            Hero hero = heroes[i];
            hero.Update(hero.CanBeSlowedByBlackCurtain() ? dt * blackCurtainTimeFactor : dt);
            if (autoSkillDistribute && hero.GetNumUnspentSkillPoints() > 0)
                SpendSkillPoint(hero);
        }
    }

    private void SpendSkillPoint(Hero hero)
    {
        upgradableSkills.Clear();
        if (hero.CanUpgradeSkillUlti())
            upgradableSkills.Add(SkillIndex.Create(-1, 0));
        for (int i = 0; i < hero.GetSkillBranchLength(0); i++)
        {
            if (hero.CanUpgradeSkill(0, i))
                upgradableSkills.Add(SkillIndex.Create(0, i));
            if (hero.CanUpgradeSkill(1, i))
                upgradableSkills.Add(SkillIndex.Create(1, i));
        }
        if (upgradableSkills.Count == 0)
            return;
        SkillIndex skill = upgradableSkills[GameMath.GetRandomInt(0, upgradableSkills.Count, GameMath.RandType.NoSeed)];
        TryUpgradeSkill(hero, skill.branch, skill.index);
    }

    public void UpdateProjectiles(float dt)
    {
        for (int i = projectiles.Count - 1; i >= 0; i--)
        {
            Projectile projectile = projectiles[i];
            projectile.Update(dt);
            if (!projectile.hasDamaged && projectile.damageMomentTimeRatio <= projectile.GetFlyRatio())
            {
                projectile.hasDamaged = true;
                OnProjectileReached(projectile);
            }
            if (projectile.HasReached())
                RemoveBySwap(projectiles, i);
        }
    }

    public void UpdateTreasureDrops(float dt)
    {
        for (int i = treasureDrops.Count - 1; i >= 0; i--)
        {
            treasureDrops[i].Update(dt);
            if (treasureDrops[i].state == TreasureDrop.State.REMOVE)
                treasureDrops.RemoveAt(i);
        }
    }

    public void UpdateDrops(float dt, Taps? taps)
    {
        collectedDrops.Clear();
        for (int i = 0; i < drops.Count; i++)
        {
            Drop drop = drops[i];
            bool wasOnGround = drop.state == Drop.State.GROUND;
            if (wasOnGround && taps != null && IsTapped(drop, taps))
                drop.CollectManually();
            drop.Update(dt);
            if (wasOnGround && drop.state == Drop.State.FLY_TO_INV)
                OnDropCollected(drop);
            if (drop.IsTimeToCollect())
            {
                collectedDrops.Add(drop);
                Sound? sound = GetCollectSound(drop);
                if (sound != null)
                    AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, "", false, 0f, sound));
            }
        }
        for (int i = 0; i < collectedDrops.Count; i++)
        {
            collectedDrops[i].Apply(this);
            drops.Remove(collectedDrops[i]);
        }
    }

    private static bool IsTapped(Drop drop, Taps taps) =>
        IsAnyInReach(taps.newSimPoses, drop.pos) || IsAnyInReach(taps.oldSimPoses, drop.pos);

    private static bool IsAnyInReach(List<Vector3> taps, Vector3 pos)
    {
        for (int i = 0; i < taps.Count; i++)
        {
            if (GameMath.AreInsideRangeXY(taps[i], pos, DROP_TAP_R2))
                return true;
        }
        return false;
    }

    private Sound? GetCollectSound(Drop drop)
    {
        if (drop is not DropCurrency currency)
            return soundPowerup;
        return currency.currencyType switch
        {
            CurrencyType.GOLD => soundGoldCollect,
            CurrencyType.SCRAPS => soundScrapsCollect,
            CurrencyType.MYTHSTONES => soundMythstonesCollect,
            CurrencyType.CREDITS => soundCreditsCollect,
            CurrencyType.TOKENS => soundTokensCollect,
            CurrencyType.AEONS => soundTokensCollect,
            CurrencyType.CANDY => soundMythstonesCollect,
            CurrencyType.TRINKET_BOX => null,
            _ => throw new NotImplementedException(),
        };
    }

    public void UpdatePastDamages(float dt)
    {
        // The more numbers are shown, the faster they go.
        float dtBurst = MathF.Pow(pastDamages.Count, 0.2f) * dt;
        foreach (GlobalPastDamage pastDamage in pastDamages)
            pastDamage.Update(dtBurst);
        foreach (GlobalPastHeal pastHeal in pastHeals)
            pastHeal.Update(dt);
        while (pastDamages.Count > 0 && pastDamages.Peek().time > pastDamages.Peek().totTime)
            pastDamages.Dequeue();
        while (pastHeals.Count > 0 && pastHeals.Peek().time > pastHeals.Peek().totTime)
            pastHeals.Dequeue();
    }

    public void UpdateFutureDamages(float dt)
    {
        for (int i = futureDamages.Count - 1; i >= 0; i--)
        {
            FutureDamage futureDamage = futureDamages[i];
            futureDamage.timeLeft -= dt;
            if (futureDamage.timeLeft > 0f)
                continue;
            DamageMain(futureDamage.damager, futureDamage.damaged, futureDamage.damage);
            RemoveBySwap(futureDamages, i);
        }
    }

    public void UpdateVisualEffects(float dt)
    {
        for (int i = visualEffects.Count - 1; i >= 0; i--)
        {
            visualEffects[i].Update(dt);
            if (visualEffects[i].IsToBeRemoved())
                RemoveBySwap(visualEffects, i);
        }
    }

    public void UpdateVisualLineEffects(float dt)
    {
        for (int i = visualLinedEffects.Count - 1; i >= 0; i--)
        {
            visualLinedEffects[i].Update(dt);
            if (visualLinedEffects[i].IsToBeRemoved())
                RemoveBySwap(visualLinedEffects, i);
        }
    }

    public void UpdateMaxStageReached()
    {
        if (activeChallenge.GetWaveNumber() > 0)
            maxStageReached = Math.Max(maxStageReached, activeChallenge.GetStageNumber());
    }

    public void UpdateCharmBuffs(float dt)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.charmBuffs.Count; i++)
            rift.charmBuffs[i].Update(dt);
    }

    // A moment after the lost challenge a duck falls on somebody; when it is gone the run is over.
    private void UpdateDuck(float dt)
    {
        if (duckInitTimer >= duckInitPeriod)
        {
            OnDuckComplete();
            return;
        }
        duckInitTimer += dt;
        if (duckInitTimer < duckInitPeriod)
            return;
        var duck = new VisualEffect(VisualEffect.Type.DUCK, 1f);
        Hero? hero = GetRandomHero();
        if (hero != null)
            duck.pos = hero.pos with { Y = hero.pos.Y + 0.9f * hero.GetHeight() };
        visualEffects.Add(duck);
        AddSoundEvent(new SoundEventSound(SoundType.UI, "", false, 0f, new SoundDelayed(0.4f, SoundArchieve.inst.uiDuck, 1f)));
    }

    public bool HasActiveDuck()
    {
        for (int i = 0; i < visualEffects.Count; i++)
        {
            if (visualEffects[i].type == VisualEffect.Type.DUCK)
                return true;
        }
        return false;
    }

    public float GetTimeSpeedFactor() => timeWarpTimeLeft > 0f ? timeWarpSpeed : 1f;

    public void AddSoundEvent(SoundEvent e) => sounds.Add(e);

    // Lists are walked from the back, so the last element has had its turn.
    private static void RemoveBySwap<T>(List<T> list, int index)
    {
        int last = list.Count - 1;
        list[index] = list[last];
        list.RemoveAt(last);
    }
}
