using Engine.Host;

namespace Simulation;

public partial class Simulator
{
    /// <summary>Below 1 means none.</summary>
    public int GetNumFreeLootpacks()
    {
        if (TutorialManager.shopTab < TutorialManager.ShopTab.LOOTPACK_OPENED)
            return 1;
        return TrustedTime.IsReady()
            ? (int)Math.Min(LOOTPACK_FREE_MAX_STACK, Math.Floor(GetTimeSinceFreeLootpack() / GetFreeLootpackPeriod()))
            : 0;
    }

    /// <summary>Seconds; -1 when one is due, -2 when the clock is not ready.</summary>
    public double GetTimeForNextFreeLootpack()
    {
        if (GetNumFreeLootpacks() > 0)
            return -1;
        float period = GetFreeLootpackPeriod();
        return TrustedTime.IsReady() ? period - GetTimeSinceFreeLootpack() % period : -2;
    }

    private double GetTimeSinceFreeLootpack() => GameMath.DeltaTimeInSecs(TrustedTime.Get(), lootpackFreeLastOpenTimeServer);

    public bool CanCurrencyAfford(CurrencyType type, double cost) => GetCurrency(type).CanAfford(cost);

    public void ConsumeCurrency(CurrencyType type, double cost)
    {
        GetCurrency(type).Decrement(cost);
        activeWorld.shouldSoftSave = true;
    }

    public bool CanOpenLootpack(ShopPack shopPack)
    {
        RefuseTrinketPack(shopPack);
        return (shopPack.isIAP || CanCurrencyAfford(shopPack.currency, shopPack.cost))
            && (shopPack is not ShopPackLootpackFree || GetNumFreeLootpacks() > 0);
    }

    // Trinket packs have two prices and a road of their own.
    private static void RefuseTrinketPack(ShopPack shopPack)
    {
        if (shopPack is ShopPackTrinket)
            throw new NotImplementedException(shopPack.ToString());
    }

    public void TryOpenLootpack(ShopPack shopPack)
    {
        if (CanOpenLootpack(shopPack))
        {
            OpenLootpack(shopPack);
            OnLootpackOpened(shopPack);
        }
    }

    private void OnLootpackOpened(ShopPack shopPack)
    {
        activeWorld.shouldSave = true;
        TutorialManager.OpenedLootpack(shopPack);
        PlayfabManager.SendPlayerEvent("lootpack_open", new() { ["index"] = LM.GetFromEN(shopPack.name) }, this, true);
        PlayerStats.OpenedLootpack(shopPack);
    }

    public void OpenLootpack(ShopPack shopPack)
    {
        RefuseTrinketPack(shopPack);
        if (shopPack is ShopPackLootpackFree)
        {
            lootpackFreeLastOpenTime = GameMath.GetNow();
            if (TrustedTime.IsReady())
                lootpackFreeLastOpenTimeServer = TrustedTime.Get();
        }

        if (!shopPack.isIAP)
            ConsumeCurrency(shopPack.currency, shopPack.cost);
        if (shopPack is ShopPackThreePijama)
            UnlockPijamas();
        creditsBeforeOpeningLootpack = credits.GetAmount();
        scrapsBeforeOpeningLootpack = scraps.GetAmount();
        tokensBeforeOpeningLootpack = tokens.GetAmount();
        DropRunes(shopPack);
        DropGears(shopPack);
        DropCurrencies(shopPack);
        DropTrinkets(shopPack);
        foreach (World world in allWorlds)
        {
            foreach (Hero hero in world.heroes)
                hero.OnGearsChanged();
        }

        if (shopPackOffer != null && (shopPack == shopPackOffer || IsOutdated(shopPackOffer)))
            ResetShopPackOffer();
        if (shopPack is ShopPackCharmPackSmall)
        {
            OpenRandomCardPack(shopPack.numCharms);
            foreach (CharmEffectData charm in GetAvailableCharms())
                charm.SpendDuplicated();
            OnCharmsChanged();
        }
    }

    private bool IsOutdated(ShopPack offer) =>
        !offer.CanAppear(this) && !offer.ShouldOverrideExisting(this) && offer.CanBeDiscarded(this);

    private void UnlockPijamas()
    {
        var names = new List<string>();
        foreach (int id in (int[])[HeroSkins.VEXX_PIJAMA, HeroSkins.HILT_PIJAMA, HeroSkins.BELLY_PIJAMA])
        {
            UnlockSkin(id);
            names.Add(GetSkinData(id).GetKey());
        }

        PlayerStats.OnUserBuySkin(names);
    }

    private void DropRunes(ShopPack shopPack)
    {
        lootDropRunes = [];
        for (int i = 0; i < shopPack.numRunes; i++)
        {
            if (!GameMath.GetProbabilityOutcome(shopPack.runeChance, GameMath.RandType.Lootpack))
                continue;
            List<Rune> candidates = allRunes.FindAll(CanRuneDrop);
            if (candidates.Count > 0)
            {
                Rune rune = SelectRandomRune(candidates);
                lootDropRunes.Add(rune);
                AddRune(rune);
                Log.Message("Got rune: " + LM.Get(rune.nameKey));
            }
        }
    }

    private void DropGears(ShopPack shopPack)
    {
        lootDropGearChanges = [];
        boughtHeroesCosmetic = GetAllHeroesBoughtGearsCopy();
        lootDropGears = [];
        if (shopPack.numGears == null)
            return;
        // A rune takes the place of one gear, however many runes came.
        bool shouldSkipOne = lootDropRunes!.Count > 0;
        bool isForFirstHero = TutorialManager.ShouldLootpackRewardGearForFirstBoughtHero() && activeWorld.heroes.Count > 0;
        var drawn = new List<GearData>();
        for (int rarity = 0; rarity < shopPack.numGears.Length; rarity++)
        {
            for (int i = 0; i < shopPack.numGears[rarity]; i++)
            {
                if (shouldSkipOne)
                {
                    shouldSkipOne = false;
                    continue;
                }

                Gear gear = AddRandomGear(rarity, isForFirstHero, drawn);
                isForFirstHero = false;
                lootDropGears.Add(gear);
                drawn.Add(gear.data);
            }
        }
    }

    private void DropCurrencies(ShopPack shopPack)
    {
        lootDropCredits = shopPack.credits;
        lootDropTokens = GameMath.GetRandomDouble(shopPack.tokensMin, shopPack.tokensMax, GameMath.RandType.Lootpack);
        lootDropScraps = GameMath.GetRandomDouble(shopPack.scrapsMin, shopPack.scrapsMax, GameMath.RandType.Lootpack);
        credits.Increment(lootDropCredits);
        tokens.Increment(lootDropTokens);
        scraps.Increment(lootDropScraps);
    }

    private void DropTrinkets(ShopPack shopPack)
    {
        lootDropTrinkets = [];
        for (int i = 0; i < shopPack.numTrinkets && HasEmptyTrinketSlot(); i++)
        {
            var trinket = Trinket.GetRandom();
            hasEverOwnedATrinket = true;
            allTrinkets.Add(trinket);
            lootDropTrinkets.Add(trinket);
        }
    }

    public bool CanOpenTrinketPack(ShopPackTrinket shopPack, bool isSpecial) =>
        HasEmptyTrinketSlot() && (numTrinketPacks > 0 || (isSpecial
            ? CanCurrencyAfford(shopPack.specialCurrency, shopPack.specialCost)
            : CanCurrencyAfford(shopPack.currency, shopPack.cost)));

    public void TryOpenTrinketPack(ShopPackTrinket shopPack, bool isSpecial)
    {
        if (CanOpenTrinketPack(shopPack, isSpecial))
        {
            OpenTrinketPack(shopPack, isSpecial);
            OnLootpackOpened(shopPack);
        }
    }

    public void OpenTrinketPack(ShopPackTrinket shopPack, bool isSpecial)
    {
        if (numTrinketPacks > 0)
            numTrinketPacks--;
        else if (isSpecial)
            ConsumeCurrency(shopPack.specialCurrency, shopPack.specialCost);
        else
            ConsumeCurrency(shopPack.currency, shopPack.cost);
        lootDropRunes = [];
        lootDropGears = [];
        DropTrinkets(shopPack);
    }

    public void OpenRandomCardPack(int count)
    {
        foreach (CharmDuplicate cards in GetCardPack(count))
            AddCharmCard(cards);
    }

    public string GetLootpackSelectDescription(ShopPack shopPack, LootType lootType) => lootType switch
    {
        LootType.TOKENS => GetRangeString(shopPack.tokensMin, shopPack.tokensMax),
        LootType.SCRAPS => GetRangeString(shopPack.scrapsMin, shopPack.scrapsMax),
        LootType.GEAR => GetLootpackAtLeastString(shopPack),
        LootType.RUNE => shopPack.runeChance >= 1f
            ? ""
            : GameMath.GetPercentString(shopPack.runeChance, true) + " " + Wuxe.SizeText(LM.Get("UI_DROP_CHANCE"), 24),
        LootType.CREDITS => GameMath.GetDoubleString(shopPack.credits),
        _ => throw new NotImplementedException(lootType.ToString()),
    };

    /// <summary>A rune that drops takes the place of one gear.</summary>
    public string GetLootpackGearCountString(ShopPack shopPack)
    {
        int count = shopPack.GetNumGears();
        return GetRangeString(shopPack.numRunes > 0 && CanAnyRuneDropFromLootpack() ? count - 1 : count, count);
    }

    private static string GetRangeString(double min, double max) =>
        min == max ? GameMath.GetDoubleString(min) : GameMath.GetDoubleString(min) + " - " + GameMath.GetDoubleString(max);

    /// <summary>The best gear that the pack promises.</summary>
    public string GetLootpackAtLeastString(ShopPack shopPack)
    {
        int level = shopPack.GetLootpackMaxGearLevel();
        return level < 1
            ? ""
            : Wuxe.SizeText(LM.Get("UI_SHOP_AT_LEAST") + "  ", 24) + shopPack.numGears![level] + " "
                + "<color=" + GameMath.GetColorString(UiManager.colorHeroLevels[level]) + ">" + UiManager.LevelString(level, shopPack.numGears[level]) + "</color>";
    }

    public bool WillLootpackDropLootType(ShopPack? shopPack, LootType lootType) => lootType switch
    {
        LootType.SKINS => shopPack is ShopPackThreePijama,
        LootType.TOKENS => shopPack!.tokensMax > 0,
        LootType.GEAR => shopPack!.numGears != null && shopPack.numGears.Sum() > 0,
        LootType.SCRAPS => shopPack!.scrapsMax > 0,
        LootType.RUNE => shopPack!.numRunes > 0,
        LootType.CREDITS => shopPack!.credits > 0,
        LootType.TRINKET => shopPack!.numTrinkets > 0,
        LootType.TRINKET_BOX => shopPack!.numTrinketPacks > 0,
        _ => throw new NotImplementedException(lootType.ToString()),
    };
}
