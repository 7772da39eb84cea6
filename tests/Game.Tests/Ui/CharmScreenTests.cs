namespace Tests;

public sealed class CharmScreenTests
{
    /// <summary>Somebody finds out what charms are good for, by tapping on what the screens show.</summary>
    [Fact]
    public void ACharmIsDraftedBoughtAndLevelled()
    {
        using var player = new Player(DevTools.MiddleGame.Create(1));
        Go(player, Player.Ui.tabBarButtons[0].gameButton, UiState.HUB, 3f);
        Go(player, Player.Ui.panelHub.buttonGameModeRift.gameButton, UiState.HUB_MODE_SETUP, 2f);
        player.Tap(Player.Ui.panelHubModeSetup.randomTeam);
        Go(player, Player.Ui.panelHubModeSetup.buttonStart, UiState.NONE, 3f);

        CharmEffectData charm = Draft(player);
        Assert.Single(Player.Ui.charmEffectsPanel.charmEffectWidgets);
        Go(player, Player.Ui.tabBarButtons[3].gameButton, UiState.RIFT_RUN_CHARMS);
        Assert.Equal(charm.GetName(), Player.Ui.panelRunningCharms.runningCharmCards[0].charmCardInfo.nameText.Text);

        Go(player, Player.Ui.tabBarButtons[0].gameButton, UiState.HUB, 3f);
        Go(player, Player.Ui.panelHub.buttonShop, UiState.HUB_SHOP);
        Player.Ui.panelHubShop.MoveScrollTo(0.65f);
        player.Pass(0.2f);
        Go(player, Player.Ui.panelShop.shopCharmPacks[0].gameButton, UiState.SHOP_CHARM_PACK_SELECT);
        CharmEffectData bought = OpenPack(player);

        Go(player, Player.Ui.panelHubShop.buttonBack, UiState.HUB);
        Go(player, Player.Ui.panelHub.buttonCharms, UiState.HUB_CHARMS);
        Go(player, Player.Ui.panelHubCharms.charmCards.Find(card => card.charmId == bought.baseData.id)!.button!, UiState.CHARM_INFO_POPUP);
        string before = Tell(bought);
        double scraps = Player.Sim.scraps.GetAmount();
        player.Tap(Player.Ui.charmInfoPopup.upgradeButton.gameButton);
        player.Pass(2f);
        Assert.Equal(1, bought.level);
        Assert.True(Player.Sim.scraps.GetAmount() < scraps);
        Assert.NotEqual(before, Tell(bought));
        Faults.None(player.errors);
    }

    /// <summary>A stamp brings as many copies as stand on it, once, and gives way to another after half a day.</summary>
    [Fact]
    public void AFlashOfferIsSoldOnce()
    {
        using var player = new Player(DevTools.MiddleGame.Create(1));
        Player.Ui.state = UiState.HUB_SHOP;
        player.Pass(0.5f);
        Player.Ui.panelHubShop.MoveScrollTo(0.65f);
        player.Pass(0.2f);
        FlashOfferWidget stamp = Player.Ui.panelShop.flashOfferPacks[1];
        CharmEffectData charm = Player.Sim.allCharmEffects[Player.Sim.flashOfferBundle!.offers[1].charmId];
        int copies = charm.unspendDuplicates;
        Go(player, stamp.button.gameButton, UiState.BUY_FLASH_OFFER_CHARM, 1f);
        player.Tap(Player.Ui.panelBuyCharmFlashOffer.buttonBuy.gameButton);
        player.Pass(2f);
        Assert.Equal(stamp.textDupplicateCount.Text, "x" + (charm.unspendDuplicates - copies));
        Go(player, Player.Ui.panelBuyCharmFlashOffer.buttonCloseX, UiState.HUB_SHOP);
        Assert.Equal((true, false), (stamp.textPurchased.ActiveInHierarchy, player.CanTap(stamp.button.gameButton)));

        player.StayAway(TimeSpan.FromHours(11.9));
        Assert.True(Player.Sim.flashOfferBundle!.offers[1].isBought);
        player.Sleep(TimeSpan.FromHours(0.1));
        player.Pass(0.1f);
        Assert.False(Player.Sim.flashOfferBundle!.offers[1].isBought);
        Faults.None(player.errors);
    }

    /// <summary>There may be fewer charms than places on the table.</summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 2)]
    [InlineData(9, 0, 3)]
    [InlineData(9, 1, 4)]
    public void EveryDealtCardCanBeChosen(int owned, int places, int dealt)
    {
        using var screens = Screens.Grown();
        Simulator sim = screens.sim;
        UiManager ui = screens.ui;
        sim.TrySwitchGameMode(GameMode.RIFT);
        var rift = (ChallengeRift)sim.activeWorld.activeChallenge;
        foreach (CharmEffectData charm in sim.GetAllCharms().Skip(owned))
            charm.level = -1;
        sim.activeWorld.numCharmSelectionAdd = places;
        for (int i = 0; i < dealt; i++)
        {
            rift.numCharmSelection = 1;
            ui.state = UiState.NONE;
            screens.Pass(2f);
            screens.Tap(ui.charmSelectWidget.button);
            screens.Pass(2f);
            Assert.Equal(dealt, ui.panelCharmSelect.charmOptionCards.Count);
            CharmEffectData wanted = rift.nextCharmDraftEffects![i];
            screens.Tap(ui.panelCharmSelect.charmOptionCards[i].button);
            screens.Pass(0.3f);
            screens.Tap(ui.panelCharmSelect.selectButton);
            screens.Step();
            Assert.Equal(UiState.NONE, ui.state);
            Assert.Same(wanted, rift.activeCharmEffects[^1]);
        }
    }

    /// <summary>One finger leaves the fan of charms in the frame in which another one opens the shop.</summary>
    [Fact]
    public void TheRiftGoesOnWhenASecondFingerLeadsAwayFromTheDraft()
    {
        using var screens = Screens.Grown();
        screens.sim.TrySwitchGameMode(GameMode.RIFT);
        ((ChallengeRift)screens.sim.activeWorld.activeChallenge).numCharmSelection = 1;
        screens.Pass(0.1f);
        Vector2 fan = screens.GetPixel(screens.ui.charmSelectWidget.button);
        screens.stage.PointerDown(0, fan);
        screens.Step();
        screens.stage.PointerUp(0, fan);
        screens.Tap(screens.ui.tabBarButtons[4].gameButton);
        Assert.Equal(UiState.SHOP, screens.ui.state);
        screens.Pass(0.5f);
        screens.Tap(screens.ui.buttonMenuTopBack);
        screens.Pass(0.1f);
        Assert.Equal((UiState.NONE, false), (screens.ui.state, screens.sim.isActiveWorldPaused));
    }

    /// <summary>One finger opens the draft, another one lies on an ultimate or on the way to the hub, and both leave in one frame.</summary>
    [Fact]
    public void ASecondFingerNeitherEmptiesTheDraftNorStopsTheAdventure()
    {
        using var screens = Screens.Grown();
        Simulator sim = screens.sim;
        sim.TrySwitchGameMode(GameMode.RIFT);
        screens.ui.state = UiState.CHARM_SELECTING;
        screens.ui.command = new UiCommandSkill();
        screens.Pass(0.1f);
        Assert.Equal((true, 3), (sim.isActiveWorldPaused, ((ChallengeRift)sim.activeWorld.activeChallenge).nextCharmDraftEffects?.Count));
        screens.ui.state = UiState.HUB;
        Assert.Equal((GameMode.STANDARD, false), (sim.currentGameMode, sim.isActiveWorldPaused));
    }

    private static void Go(Player player, GameButton button, UiState screen, float seconds = 0.5f)
    {
        player.Tap(button);
        player.Pass(seconds);
        Assert.Equal(screen, Player.Ui.state);
    }

    private static string Tell(CharmEffectData charm) => charm.GetActivationDesc(false) + charm.GetDesc(false);

    private static CharmEffectData Draft(Player player)
    {
        var rift = (ChallengeRift)Player.Sim.activeWorld.activeChallenge;
        for (float time = 0f; time < ChallengeRift.DUR_CHARM_SELECTION_ADD && rift.numCharmSelection == 0; time += 1f)
            player.Pass(1f);
        Go(player, Player.Ui.charmSelectWidget.button, UiState.CHARM_SELECTING, 2f);
        CharmEffectData chosen = rift.nextCharmDraftEffects![1];
        float time0 = rift.timeCounter;
        player.Tap(Player.Ui.panelCharmSelect.charmOptionCards[1].button);
        player.Pass(0.5f);
        Assert.Equal(time0, rift.timeCounter);
        Go(player, Player.Ui.panelCharmSelect.selectButton, UiState.NONE, 2.5f);
        Assert.Equal([chosen], rift.activeCharmEffects);
        return chosen;
    }

    /// <summary>What the opening shows is what the player gets.</summary>
    private static CharmEffectData OpenPack(Player player)
    {
        Go(player, Player.Ui.panelCharmPackSelect.buttonBuy.gameButton, UiState.SHOP_CHARM_PACK_OPENING, 1.6f);
        PanelCharmPackOpening opening = Player.Ui.panelCharmPackOpening;
        CharmDuplicate pack = opening.charmDupplicateToOpen;
        for (int i = 0; i < CharmDuplicate.DupePhaseCount; i++)
            Go(player, opening.skipButton, UiState.SHOP_CHARM_PACK_OPENING, 1.5f);
        player.Pass(2f);
        Assert.Equal(opening.targetDupplicateCount, pack.charmData.unspendDuplicates);
        Assert.Equal(pack.count, pack.charmData.unspendDuplicates);
        Go(player, opening.skipButton, UiState.HUB_SHOP);
        return pack.charmData;
    }
}
