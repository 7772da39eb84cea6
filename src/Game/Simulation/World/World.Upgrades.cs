/*
 * Spends gold on heroes, the totem and the challenge's world upgrades, and passes changed bonuses
 * on to the merchant's items. The Try methods check the price first and return without any change
 * when it cannot be paid. After a hero or totem step they also settle, through RollFreeUpgrade,
 * whether the next one is free.
 */
namespace Simulation;

public partial class World
{
    public void TryUpgradeHero(Hero hero)
    {
        double price = hero.GetUpgradeCost(true);
        if (!gold.CanAfford(price))
            return;
        // The price was read before Upgrade, so the player pays for the step as it stood when the
        // check was made.
        gold.Decrement(price);
        hero.Upgrade();
        // Never two free steps in a row, and never one that completes a level.
        bool canNextBeFree = !hero.nextUpgradeFree && hero.xp + 1 != hero.GetXpNeedForNextLevel();
        // Without leave the roll is skipped and the flag becomes false. The xp is the one after
        // Upgrade: with 5 needed and 4 reached, 4 + 1 equals 5, so the next step must be paid.
        hero.nextUpgradeFree = canNextBeFree && RollFreeUpgrade();
        maxHeroLevelReached = Math.Max(maxHeroLevelReached, hero.level);
        TutorialManager.HeroUpgraded();
    }

    public void TryUpgradeTotem()
    {
        if (totem == null)
            return;
        double price = totem.GetUpgradeCost(true);
        if (!gold.CanAfford(price))
            return;
        gold.Decrement(price);
        totem.Upgrade();
        bool canNextBeFree = !totem.nextUpgradeFree && totem.xp + 1 != GetRequiredXpToLevelRing(totem.level);
        totem.nextUpgradeFree = canNextBeFree && RollFreeUpgrade();
        TutorialManager.RingUpgraded();
    }

    private bool RollFreeUpgrade() =>
        GameMath.Roll(universalBonus.freeUpgradeChance);

    /// <summary>
    /// Gives -1 when there is no totem, which callers must tell apart from a price.
    /// </summary>
    public double GetTotemUpgradeCost() => totem?.GetUpgradeCost(true) ?? -1;

    /// <summary>
    /// With no upgrade left the cost is infinite, out of reach of any finite amount of gold.
    /// </summary>
    public double GetNextChallangeUpgradeCost() => GetNextChallangeUpgrade()?.cost ?? double.PositiveInfinity;

    public bool CanAffordWorldUpgrade() => gold.CanAfford(GetNextChallangeUpgradeCost());

    public bool CanBuyWorldUpgrade() => IsNextWorldUpgradeUnlocked() && CanAffordWorldUpgrade();

    public void TryBuyWorldUpgrade()
    {
        ChallengeUpgrade? upgrade = GetNextChallangeUpgrade();
        if (upgrade == null || !CanBuyWorldUpgrade())
            return;
        gold.Decrement(upgrade.cost);
        // Apply runs before numBought goes up, so the totals it receives do not yet count this
        // purchase.
        upgrade.Apply(this, activeChallenge.totalGainedUpgrades);
        activeChallenge.totalGainedUpgrades.numBought++;
    }

    public void OnGearsChanged(List<Gear> gears)
    {
        for (int i = 0; i < heroes.Count; i++)
            heroes[i].OnGearsChanged();
    }

    /// <summary>The merchant's stock grows with the player's bonuses.</summary>
    public void OnUniversalBonusChanged()
    {
        foreach (MerchantItem item in merchantItems)
        {
            // The value is set and not added to, so repeated calls do not pile up. An item type
            // without a case of its own keeps what it had.
            item.numMaxAdd = item switch
            {
                MerchantItemAutoTap => universalBonus.autoTapCountAdd,
                MerchantItemGoldBag => universalBonus.goldBagCountAdd,
                MerchantItemTimeWarp => universalBonus.timeWarpCountAdd,
                MerchantItemPowerUp => universalBonus.powerUpCountAdd,
                MerchantItemRefresherOrb => universalBonus.refresherOrbCountAdd,
                MerchantItemShield => universalBonus.shieldCountAdd,
                MerchantItemGoldBoost => universalBonus.horseshoeCountAdd,
                MerchantItemWaveClear => universalBonus.destructionCountAdd,
                _ => item.numMaxAdd,
            };
        }
    }

    public int GetCharmSelectionNum() => Simulator.NUM_BASE_CHARM_SELECTION + numCharmSelectionAdd;

    public int GetStageNumber() => activeChallenge.GetStageNumber();
}
