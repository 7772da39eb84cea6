namespace Simulation;

// Repeated starts add up in time; the strength is that of the latest.
public partial class World
{
    /// <summary>What a save keeps of the items that run.</summary>
    public WorldMerchantUseState GetRunningItems() => new()
    {
        timeWarpTimeLeft = timeWarpTimeLeft,
        timeWarpSpeed = timeWarpSpeed,
        autoTapTimeLeft = autoTapTimeLeft,
        powerUpTimeLeft = powerUpTimeLeft,
        powerUpDamageFactorAdd = powerUpDamageFactorAdd,
        refresherOrbTimeLeft = refresherOrbTimeLeft,
        refresherOrbSkillCoolFactor = refresherOrbSkillCoolFactor,
        goldBoostTimeLeft = goldBoostTimeLeft,
        goldBoostFactorAdd = goldBoostFactor,
        shieldTimeLeft = shieldTimeLeft,
        catalystTimeLeft = catalystTimeLeft,
        catalystProgressPercentage = catalystProgressPercentage,
        numCharmSelectionAdd = numCharmSelectionAdd,
    };

    /// <summary>Goes on with what <see cref="GetRunningItems"/> gave; an empty record ends all of it.</summary>
    public void SetRunningItems(WorldMerchantUseState uses)
    {
        timeWarpTimeLeft = uses.timeWarpTimeLeft;
        timeWarpSpeed = uses.timeWarpSpeed;
        autoTapTimeLeft = uses.autoTapTimeLeft;
        powerUpTimeLeft = uses.powerUpTimeLeft;
        powerUpDamageFactorAdd = uses.powerUpDamageFactorAdd;
        refresherOrbTimeLeft = uses.refresherOrbTimeLeft;
        refresherOrbSkillCoolFactor = uses.refresherOrbSkillCoolFactor;
        goldBoostTimeLeft = uses.goldBoostTimeLeft;
        goldBoostFactor = uses.goldBoostFactorAdd;
        // The heroes it covers are not there yet.
        shieldTimeLeft = 0f;
        shieldTimeToAdd = uses.shieldTimeLeft;
        catalystTimeLeft = uses.catalystTimeLeft;
        catalystProgressPercentage = uses.catalystProgressPercentage;
        numCharmSelectionAdd = uses.numCharmSelectionAdd;
    }

    public void StartAutoTap(float dur) => autoTapTimeLeft += dur;

    public void StartTimeWarp(float dur, float speed)
    {
        timeWarpTimeLeft += dur;
        timeWarpSpeed = speed;
    }

    public void StartPowerUp(float dur, double damageFactorAdd)
    {
        powerUpTimeLeft += dur;
        powerUpDamageFactorAdd = damageFactorAdd;
    }

    public void StartGoldBoost(float dur, double goldFactorAdd)
    {
        goldBoostTimeLeft += dur;
        goldBoostFactor = 1 + goldFactorAdd;
    }

    public void StartRefresherOrb(float dur, float skillCoolFactor)
    {
        refresherOrbTimeLeft += dur;
        refresherOrbSkillCoolFactor = skillCoolFactor;
    }

    public void StartCatalyst(float dur, float progressPercentage)
    {
        catalystTimeLeft += dur;
        catalystProgressPercentage = progressPercentage;
    }

    public void StartVariety() => numCharmSelectionAdd = 1;

    public void StartEmergencyCharm()
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        rift.numCharmSelection++;
        AddSoundEvent(new SoundEventSound(
            SoundType.GAMEPLAY, "", false, 0f, new SoundSimple(SoundArchieve.inst.charmSelectionAvailable, 1f)));
    }

    public void StartShield(float dur)
    {
        shieldTimeLeft += dur;
        foreach (Hero hero in heroes)
            ShieldHero(hero, dur);
    }

    // A shield that already runs on the hero is lengthened instead of doubled.
    private static void ShieldHero(Hero hero, float dur)
    {
        var invulnerability = new BuffDataInvulnerability(dur) { id = BuffIds.Invulnerability6 };
        invulnerability.visuals |= BuffData.VISUAL_BIT_OFFSET_IMMUNITY;
        var reviveSpeed = new BuffDataReviveSpeed() { id = BuffIds.ReviveSpeed, reviveSpeedFactorAdd = 10f, dur = dur };
        bool isLengthened = false;
        foreach (Buff buff in hero.buffs)
        {
            if (buff.HasSameId(invulnerability) || buff.HasSameId(reviveSpeed))
            {
                buff.IncreaseDuration(dur);
                isLengthened = true;
            }
        }
        if (isLengthened)
            return;
        hero.AddBuff(reviveSpeed, 0, false);
        hero.AddBuff(invulnerability, 0, false);
    }

    public void AddPowerupNonCritDamage() =>
        powerupNonCritDamageTimeLeft = Math.Min(POWERUP_DURATION_MAX, powerupNonCritDamageTimeLeft + universalBonus.powerupNonCritDamageDuration);

    public void AddPowerupCooldown() =>
        powerupCooldownTimeLeft = Math.Min(POWERUP_DURATION_MAX, powerupCooldownTimeLeft + universalBonus.powerupCooldownDuration);

    public void AddPowerupRevive()
    {
        powerupReviveTimeLeft = Math.Min(POWERUP_DURATION_MAX, powerupReviveTimeLeft + universalBonus.powerupReviveDuration);
        foreach (Hero hero in heroes)
        {
            if (hero.IsAlive())
                hero.AddBuff(new BuffDataHealthRegen { id = BuffIds.HealthRegen6, dur = 4f, healthRegenAdd = universalBonus.powerupReviveHealthRegen * 0.25 }, 0, false);
        }
    }

    public float GetTimeWarpTimeLeft() => timeWarpTimeLeft;

    public float GetTimeWarpTimeMax() => 150f;

    public float GetAutoTapTimeLeft() => autoTapTimeLeft;

    public float GetAutoTapTimeMax() => 300f;

    public float GetPowerUpTimeLeft() => powerUpTimeLeft;

    public float GetPowerUpTimeMax() => 60f;

    public float GetGoldBoostTimeLeft() => goldBoostTimeLeft;

    public float GetGoldBoostTimeMax() => 300f;

    public float GetRefresherOrbTimeLeft() => refresherOrbTimeLeft;

    public float GetRefresherOrbTimeMax() => 10f;

    public float GetCatalystTimeLeft() => catalystTimeLeft;

    public float GetCatalystTimeMax() => 15f;

    public float GetShieldTimeLeft() => shieldTimeLeft;

    /// <summary>-1 where no clock runs.</summary>
    public float GetTimeHolderTimeLeft() => activeChallenge is ChallengeTime challenge ? challenge.timeShield : -1f;

    public float GetTimeHolderTimeMax() => 600f;
}
