/*
 * Counts down the timed bonuses and writes their effect into the shared buffTotalEffect, which
 * starts afresh on each UpdateBuffEffect call. Timers and idle time come first, then automatic
 * purchases in the standard mode, and last the totem, heroes and enemies add to the same object.
 * The timers live in fields of World, so the length of dt decides when a bonus ends, when the
 * catalyst pulses and when an upgrade may be bought.
 */
namespace Simulation;

public partial class World
{
    private const float AUTO_UPGRADE_PERIOD = 0.07f;
    private const float CATALYST_PERIOD = 1f;

    /// <summary>Rebuilds the world's buff totals: running items and power-ups, idle gold, then what the units' buffs give.</summary>
    public void UpdateBuffEffect(float dt, bool hasAnyRingTap)
    {
        // Has to come before everything else here: the steps below add to and multiply the totals,
        // so without a fresh start the bonuses would pile up from one call to the next.
        buffTotalEffect.Init();
        if (gameMode == GameMode.RIFT)
            buffTotalEffect.constantHeroReviveTime = RIFT_REVIVE_TIME;
        UpdateTimedBonuses(dt);
        UpdateIdleGain(dt, hasAnyRingTap);
        // Purchases come before the units are asked for their buffs below, so keep this order if
        // an upgrade is to count in the same step.
        if (!autoUpgradeDisabled && gameMode == GameMode.STANDARD && universalBonus.autoUpgradeMaxCost > 0)
            UpdateAutoUpgrades(dt);

        totem?.UpdateBuffTotalWorldEffect(buffTotalEffect);
        for (int i = 0; i < heroes.Count; i++)
            heroes[i].UpdateBuffTotalWorldEffect(buffTotalEffect);
        List<Enemy> enemies = activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            enemies[i].UpdateBuffTotalWorldEffect(buffTotalEffect);
    }

    private void UpdateTimedBonuses(float dt)
    {
        if (IsStillRunning(ref powerUpTimeLeft, dt))
            buffTotalEffect.heroDamageFactor += powerUpDamageFactorAdd;
        if (IsStillRunning(ref goldBoostTimeLeft, dt))
            buffTotalEffect.goldBoostFactor *= goldBoostFactor;
        if (IsStillRunning(ref powerupNonCritDamageTimeLeft, dt))
            buffTotalEffect.damageNonCritFactor += universalBonus.powerupNonCritDamageFactorBonus;
        if (IsStillRunning(ref powerupCooldownTimeLeft, dt))
            buffTotalEffect.heroUltiCoolFactor *= 1f + universalBonus.powerupCooldownUltiAdd;
        if (IsStillRunning(ref powerupReviveTimeLeft, dt))
            buffTotalEffect.reviveSpeed *= 1f + universalBonus.powerupReviveSpeedAdd;
        // The shield acts through buffs of the heroes.
        IsStillRunning(ref shieldTimeLeft, dt);
        // Added after the multiplication above, so the cooldown power-up does not scale the orb's
        // share. From a factor of 1, with an ulti bonus of 0.5 and an orb factor of 2, the result
        // is 1 * 1.5 + 2 = 3.5; the reverse order would give 4.5.
        if (IsStillRunning(ref refresherOrbTimeLeft, dt))
            buffTotalEffect.heroUltiCoolFactor += refresherOrbSkillCoolFactor;
        if (IsStillRunning(ref catalystTimeLeft, dt))
            UpdateCatalyst(dt);
    }

    /// <summary>
    /// Takes dt off the timer itself through ref and stops at zero. The step that uses up the rest
    /// already returns false: 0.05 left with a dt of 0.1 becomes 0 and gives no bonus.
    /// </summary>
    private static bool IsStillRunning(ref float timeLeft, float dt)
    {
        timeLeft = Math.Max(timeLeft - dt, 0f);
        return timeLeft > 0f;
    }

    private void UpdateCatalyst(float dt)
    {
        catalystActTimer += dt;
        // A long step can hold several pulses, and the remainder is kept for the next one: 0.75 on
        // the timer plus a dt of 1.5 makes 2.25, so two pulses run and 0.25 stays. Time is used up
        // even when there is no charm to advance.
        while (catalystActTimer >= CATALYST_PERIOD)
        {
            catalystActTimer -= CATALYST_PERIOD;
            if (activeChallenge is ChallengeRift { charmBuffs.Count: > 0 } rift)
                GameMath.GetRandomListElement(rift.charmBuffs).AddProgress(catalystProgressPercentage);
        }
    }

    private void UpdateIdleGain(float dt, bool hasAnyRingTap)
    {
        isIdleGainActive = false;
        noRingTabDur = hasAnyRingTap ? 0f : noRingTabDur + dt;
        // A waiting time of zero or less makes the bonus permanent, so taps and auto tap no longer
        // interrupt it. Otherwise either of them starts the wait again.
        bool isIdle = universalBonus.idleBonusAfter <= 0f || !(autoTapTimeLeft > 0f || hasAnyRingTap);
        if (universalBonus.goldIdleFactor <= 1 || !isIdle)
        {
            idleDuration = 0f;
            return;
        }
        idleDuration += dt;
        // Strictly greater: with a wait of 5, an idle time of exactly 5 gives nothing yet.
        if (idleDuration > universalBonus.idleBonusAfter)
        {
            buffTotalEffect.goldBoostFactor *= universalBonus.goldIdleFactor;
            isIdleGainActive = true;
        }
    }

    private void UpdateAutoUpgrades(float dt)
    {
        autoUpgradeTimer += dt;
        if (autoUpgradeTimer <= AUTO_UPGRADE_PERIOD)
            return;
        // Set to zero rather than reduced by the period, so a long step buys one round and no
        // backlog. With a dt of 0.05 the timer reads 0.05, then 0.1, and a round runs every second
        // step.
        autoUpgradeTimer = 0f;
        UpgradeCheapestUnit(universalBonus.autoUpgradeMaxCost);
        if (autoUpgradeMilestones && GetNextChallangeUpgradeCost() <= universalBonus.autoUpgradeMaxCost)
            TryBuyWorldUpgrade();
    }

    // A free next step counts as free, but only below the limit that its price would have to keep.
    private void UpgradeCheapestUnit(double maxCost)
    {
        // The argument false gives the price held against the limit, true the price that is
        // compared and paid. With a limit of 100, a hero at 80 loses to one whose full price is 90
        // but whose next step is free, while a free step with a full price of 120 is skipped. On
        // equal prices the first hero in the list wins.
        Hero? cheapestHero = null;
        double heroPrice = double.MaxValue;
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i].GetUpgradeCost(false) > maxCost)
                continue;
            double price = heroes[i].GetUpgradeCost(true);
            if (price < heroPrice)
            {
                heroPrice = price;
                cheapestHero = heroes[i];
            }
        }
        double totemPrice = double.MaxValue;
        if (totem != null && totem.GetUpgradeCost(false) <= maxCost && totem.GetUpgradeCost(true) >= 0)
            totemPrice = totem.GetUpgradeCost(true);

        // A hero wins a tie with the totem. If that hero is too dear, returning at once loses
        // nothing, because the totem costs at least as much.
        if (cheapestHero != null && heroPrice <= totemPrice)
        {
            if (!gold.CanAfford(heroPrice))
                return;
            TryUpgradeHero(cheapestHero);
            UiManager.stateJustChanged = true;
        }
        else if (totemPrice < double.MaxValue && gold.CanAfford(totemPrice))
        {
            TryUpgradeTotem();
            UiManager.stateJustChanged = true;
        }
    }
}
