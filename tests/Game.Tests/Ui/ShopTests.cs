using Engine.Scene;

namespace Tests;

public sealed class ShopTests : IDisposable
{
    private static readonly DateTime now = new(2026, 12, 26, 12, 0, 0, DateTimeKind.Utc);

    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;
    private Simulator Sim => screens.sim;
    private PanelShop Shop => Ui.panelShop;

    public ShopTests()
    {
        // A new game counts from the day on which the tests run.
        TrustedTime.Init(now);
        Sim.lootpackFreeLastOpenTimeServer = now.AddDays(-2);
        Sim.shopPackOffer = null;
    }

    public void Dispose() => screens.Dispose();

    /// <summary>A player buys a pack, taps through what it holds, and is back in the shop.</summary>
    [Theory]
    [InlineData(0, UiState.SHOP, 4)]
    [InlineData(1, UiState.HUB_SHOP, 7)]
    public void APackIsBoughtOpenedAndListed(int index, UiState page, int numItems)
    {
        Open(page);
        double credits = Sim.credits.GetAmount(), tokens = Sim.tokens.GetAmount();
        Sim.credits.Decrement(credits - 100);
        screens.Tap(Shop.shopLootPacks[index].gameButton);
        Assert.Equal(UiState.SHOP_LOOTPACK_SELECT, Ui.state);
        screens.Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
        // The rare pack's button waits for those who tap twice by accident.
        if (index == 1)
        {
            Assert.Equal(UiState.SHOP_LOOTPACK_SELECT, Ui.state);
            screens.Pass(0.5f);
            screens.Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
        }
        Assert.Equal(UiState.SHOP_LOOTPACK_OPENING, Ui.state);
        Assert.Equal(100 - Sim.lootpacks[index].cost, Sim.credits.GetAmount());
        Assert.True(Sim.tokens.GetAmount() >= tokens);
        Assert.Equal(index > 0, Sim.CanOpenLootpack(Sim.lootpacks[0]));

        var left = new List<int>();
        for (int i = 0; i < 200 && Ui.state == UiState.SHOP_LOOTPACK_OPENING; i++)
        {
            if (left.Count == 0 || left[^1] != Ui.shopLootpackOpening.numItemsLeft)
                left.Add(Ui.shopLootpackOpening.numItemsLeft);
            screens.Tap(Ui.shopLootpackOpening.gameButton);
        }
        Assert.Equal(Enumerable.Range(0, numItems + 1).Reverse(), left);
        Assert.Equal(UiState.SHOP_LOOTPACK_SUMMARY, Ui.state);
        Assert.Equal(numItems - 2, Ui.shopLootpackSummary.panelLootItemsBig.Count(row => row.Node.Active));
        screens.Tap(Ui.shopLootpackSummary.buttonDone);
        Assert.Equal(page, Ui.state);
    }

    /// <summary>The hamper of its lesson is free until it is opened there.</summary>
    [Theory]
    [InlineData(UiState.HEROES_GEAR)]
    [InlineData(UiState.HUB_DATABASE_HEROES)]
    public void NobodySlipsIntoTheShopBeforeItOpens(UiState page)
    {
        Ui.selectedHeroGearSkills = Sim.activeWorld.heroes[0];
        Open(page);
        GameButton way = (page == UiState.HEROES_GEAR ? Ui.panelGearScreen : Ui.panelHubDatabase.panelGear).buttonShop;
        TutorialManager.shopTab = TutorialManager.ShopTab.BEFORE_BEGIN;
        Refresh();
        screens.Tap(way);
        Assert.Equal(page, Ui.state);
        TutorialManager.shopTab = TutorialManager.ShopTab.FIN;
        Refresh();
        screens.Tap(way);
        Assert.NotEqual(page, Ui.state);
    }

    /// <summary>Left alone, a card that was turned over waits; one tap never skips a card unseen.</summary>
    [Fact]
    public void ACardWaitsForItsTap()
    {
        ShopLootpackOpening opening = Ui.shopLootpackOpening;
        Open(UiState.SHOP);
        Ui.selectedShopPack = Sim.lootpacks[0];
        Ui.BuyShopPack();
        screens.Pass(5f);
        Assert.Equal((ShopLootpackOpening.State.CurrencyCard, CurrencyType.TOKENS, 3), (opening.state, opening.currencyType, opening.numItemsLeft));
        Assert.True(opening.smallCardInfoParent.ActiveInHierarchy);
        screens.Tap(opening.gameButton);
        screens.Pass(5f);
        Assert.Equal((ShopLootpackOpening.State.CurrencyCard, CurrencyType.SCRAPS, 2), (opening.state, opening.currencyType, opening.numItemsLeft));
    }

    /// <summary>Gear that the hero has already pays scraps; new gear goes to a free place.</summary>
    [Theory]
    [InlineData(25.0, ShopLootpackOpening.State.GearScraps, 1)]
    [InlineData(0.0, ShopLootpackOpening.State.GearReceive, 2)]
    public void GearFindsItsPlaceOrTurnsIntoScraps(double scraps, ShopLootpackOpening.State next, int owned)
    {
        ShopLootpackOpening opening = Ui.shopLootpackOpening;
        Open(UiState.SHOP);
        Ui.selectedShopPack = Sim.lootpacks[2];
        Ui.BuyShopPack();
        screens.Step();
        List<GearData> gears = Sim.GetHeroGears(Sim.allHeroes[0]);
        GearData dropped = gears[scraps > 0.0 ? 0 : 1];
        opening.runesEarned = [];
        opening.lootGears = [new Gear(dropped, 1)];
        opening.lootGearChanges = [new GearChange { data = dropped, levelOld = scraps > 0.0 ? 3 : -1, level = 1, scraps = scraps }];
        opening.allHeroesBoughtGears = new() { [Sim.allHeroes[0].id] = [new Gear(gears[0], 3)] };
        double balance = opening.totalScrapsBeforeBeginning;
        screens.Pass(4f);
        Assert.Equal((ShopLootpackOpening.State.GearOpen, owned - 1), (opening.state, opening.gearIdForShineEffect));
        screens.Tap(opening.gameButton);
        Assert.Equal(next, opening.state);
        screens.Pass(1.5f);
        Assert.Equal(balance + scraps, opening.totalScrapsBeforeBeginning);
        Assert.Equal(owned, opening.allHeroesBoughtGears[Sim.allHeroes[0].id].Count);
    }

    /// <summary>The lesson leads through the first free pack without the player's clock being known.</summary>
    [Fact]
    public void TheFirstPackIsTaught()
    {
        TutorialManager.shopTab = TutorialManager.ShopTab.BEFORE_BEGIN;
        TrustedTime.CancelReady();
        Sim.activeWorld.activeChallenge.LoadTotWave(1);
        screens.Pass(1f);
        Assert.Equal(TutorialManager.ShopTab.UNLOCKED, TutorialManager.shopTab);
        screens.Tap(Ui.tabBarButtons[4].gameButton);
        screens.Pass(1f);
        Assert.Equal((UiState.SHOP, false), (Ui.state, Shop.parentSpecialOffer.Active));
        screens.Tap(Shop.shopLootPacks[0].gameButton);
        screens.Pass(0.5f);
        screens.Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
        for (int i = 0; i < 200 && Ui.state == UiState.SHOP_LOOTPACK_OPENING; i++)
            screens.Tap(Ui.shopLootpackOpening.gameButton);
        screens.Tap(Ui.shopLootpackSummary.buttonDone);
        screens.Pass(0.5f);
        Assert.Equal((UiState.SHOP, TutorialManager.ShopTab.GO_TO_GEARS), (Ui.state, TutorialManager.shopTab));
    }

    [Fact]
    public void SectionsStandBelowEachOtherAndHiddenOnesTakeNoRoom()
    {
        TutorialManager.firstCharmPack = TutorialManager.FirstCharmPack.BEFORE_BEGIN;
        Sim.mineScrap.unlocked = Sim.mineToken.unlocked = false;
        Sim.numTrinketSlots = 0;
        Open(UiState.SHOP);
        Assert.Equal((-40f, -394f), (Shop.parentLootpacks.Y, Shop.parentGemPacks.Y));
        Assert.Equal(1034f, Shop.Node.Height);

        Sim.mineScrap.unlocked = true;
        Refresh();
        Assert.Equal((-394f, -670f), (Shop.parentTrinketPack.Y, Shop.parentGemPacks.Y));
        Assert.Equal([false, false, true, true], Active(Shop.panelTrinket.Node, Shop.panelMineScrap.Node, Shop.rectTransformLocked[0], Shop.rectTransformLocked[1]));

        Sim.numTrinketSlots = 1;
        Refresh();
        Assert.Equal([true, true, true, false], Active(Shop.panelTrinket.Node, Shop.panelMineScrap.Node, Shop.rectTransformLocked[0], Shop.rectTransformLocked[1]));

        Offer(new ShopPackRune());
        Refresh();
        Assert.Equal((-40f, -362f), (Shop.parentSpecialOffer.Y, Shop.parentLootpacks.Y));
    }

    /// <summary>Offers in the game's own money: over the battle or over the hub's page. An offer that has ended is not sold.</summary>
    [Theory]
    [InlineData(UiState.SHOP, UiState.NONE)]
    [InlineData(UiState.HUB_SHOP, UiState.HUB_SHOP)]
    public void AnOfferRainsWhereThePlayerIs(UiState page, UiState after)
    {
        foreach (ShopPack offer in (ShopPack[])[new ShopPackToken(), new ShopPackFiveTrinkets()])
        {
            Offer(offer);
            Open(page);
            Sim.activeWorld.drops.Clear();
            double gems = Sim.credits.GetAmount(), goods = Sim.tokens.GetAmount() + Sim.numTrinketPacks;
            screens.Tap(Shop.buttonShopPack);
            screens.Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
            screens.Step();
            Assert.Equal(after, Ui.state);
            Assert.Null(Sim.shopPackOffer);
            Assert.NotEmpty(Sim.activeWorld.drops);
            // What is in the air lands at once.
            Sim.PrepareForCloseAndSave();
            Assert.Equal(Ui.shopLootpackSelect.buttonOpenPack.textUp.Text, GameMath.GetDoubleString(gems - Sim.credits.GetAmount()));
            Assert.Matches($">{Sim.tokens.GetAmount() + Sim.numTrinketPacks - goods}\\b", Shop.textShopPackDesc.Text);
        }
        screens.Pass(4f);
        Open(page);
        // Also while they land the tile counts boxes instead of naming a price.
        Sim.numTrinketPacks++;
        screens.Pass(0.1f);
        Assert.Equal(string.Format(LM.Get("UI_MERCHANT_ITEM_HOWMANY"), Sim.numTrinketPacks), Shop.panelTrinket.buttonUpgradeAnim.textDown.Text);

        Offer(new ShopPackToken());
        Open(page);
        screens.Tap(Shop.buttonShopPack);
        Offer(new ShopPackRune());
        screens.Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
        Assert.Equal(page, Ui.state);
        Assert.NotNull(Sim.shopPackOffer);
    }

    /// <summary>Some come only once. Whoever left a lesson's "Okay" alone found none in the shop, and the badge that had led him there was gone.</summary>
    [Fact]
    public void AnOfferWaitsUntilItIsSeen()
    {
        Offer(new ShopPackToken());
        Sim.shopOfferNotification = true;
        // This lesson draws a curtain over the shop, the next one leaves it open.
        TutorialManager.trinketShop = TutorialManager.TrinketShop.UNLOCKED;
        Open(UiState.SHOP);
        Assert.Equal((false, true), (Shop.parentSpecialOffer.Active, Sim.shopOfferNotification));
        TutorialManager.trinketShop = TutorialManager.TrinketShop.FIN;
        TutorialManager.gearGlobalReminder = TutorialManager.GearGlobalReminder.UNLOCKED;
        Open(UiState.SHOP);
        Assert.Equal((true, false), (Shop.parentSpecialOffer.Active, Sim.shopOfferNotification));

        // A boss keeps a lesson silent, and the player goes to the hub meanwhile.
        Ui.state = UiState.NONE;
        ((ChallengeStandard)Sim.worldStandard.activeChallenge).timeLeftBoss = 20f;
        screens.Step();
        TutorialManager.trinketShop = TutorialManager.TrinketShop.UNLOCKED;
        Open(UiState.HUB_SHOP);
        Assert.True(Shop.parentSpecialOffer.Active);
    }

    [Fact]
    public void TheShopCountsOnBehindItsPopups()
    {
        Offer(new ShopPackRune());
        Open(UiState.SHOP);
        screens.Tap(Shop.shopLootPacks[1].gameButton);
        CountOn(UiState.SHOP_LOOTPACK_SELECT);
        Open(UiState.SHOP);
        // There is no room for it.
        screens.Tap(Shop.panelTrinket.gameButton);
        CountOn(UiState.GENERAL_POPUP);
        Sim.numTrinketPacks = 0;
        Sim.credits.InitZero();
        Ui.state = UiState.SHOP_TRINKET_OPEN_POPUP;
        Ui.OnClickedShopTrinketPackSelect(false);
        CountOn(UiState.CURRENCY_WARNING);

        void CountOn(UiState popup)
        {
            string left = Shop.textShopPackTime.Text;
            TrustedTime.Init(TrustedTime.Get().AddHours(1));
            screens.Step();
            Assert.Equal(popup, Ui.state);
            Assert.NotEqual(left, Shop.textShopPackTime.Text);
        }
    }

    /// <summary>Without a store nothing that costs money can be pressed, and an offer still shows what is in it.</summary>
    [Fact]
    public void AClosedStoreSellsNothing()
    {
        Offer(new ShopPackStarter());
        Open(UiState.SHOP);
        Assert.All(Shop.panelBuyCredits, pack => Assert.Equal((false, LM.Get("UI_SHOP_CLOSED")), (pack.buttonBuy.interactable, pack.textDown.Text)));
        screens.Tap(Shop.buttonShopPack);
        screens.Step();
        Assert.Equal(UiState.SHOP_LOOTPACK_SELECT, Ui.state);
        Assert.False(Ui.shopLootpackSelect.buttonOpenPack.gameButton.interactable);
        Assert.Equal(2, Ui.shopLootpackSelect.panelLootItems.Count(row => row.Node.Active));
        screens.Tap(Ui.shopLootpackSelect.buttonCloseCross);
        Assert.Equal(UiState.SHOP, Ui.state);
    }

    private void Offer(ShopPack pack)
    {
        pack.timeStart = now;
        Sim.shopPackOffer = pack;
        UiManager.stateJustChanged = true;
    }

    private void Open(UiState page)
    {
        Ui.state = page;
        screens.Pass(1f);
    }

    private void Refresh()
    {
        UiManager.stateJustChanged = true;
        screens.Step();
        screens.Step();
    }

    private static bool[] Active(params Node[] nodes) => [.. nodes.Select(node => node.Active)];
}
