using Engine.Host;

namespace Tests;

/// <summary>What opens by itself, in which order, and what must not get lost on the way.</summary>
public sealed class AutomaticScreenTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;
    private Simulator Sim => screens.sim;
    private ChallengeStandard Boss => (ChallengeStandard)Sim.activeWorld.activeChallenge;

    public void Dispose() => screens.Dispose();

    private void GoBack()
    {
        Input.AddKey(Key.Back);
        screens.Step();
    }

    [Fact]
    public void EarningsComeBeforeUnlocksAndOffers()
    {
        World world = Sim.activeWorld;
        world.offlineGold = 100.0;
        world.unlocks[0].isCollected = false;
        world.showAdOffer = true;
        screens.Pass(0.5f);
        Assert.Equal(UiState.OFFLINE_EARNINGS, Ui.state);

        world.offlineGold = 0.0;
        Ui.state = UiState.NONE;
        screens.Pass(0.5f);
        Assert.Equal(UiState.MODE_UNLOCK_REWARD, Ui.state);
        Assert.Same(world.unlocks[0], Ui.unlockAboutToBeCollected);

        world.unlocks[0].isCollected = true;
        Ui.state = UiState.NONE;
        screens.Step();
        Assert.Equal(UiState.AD_POPUP, Ui.state);
        // The dragon waits for the answer.
        Assert.True(world.showAdOffer);
    }

    [Fact]
    public void APresentWaitsForThePageToWhichAScrollLeads()
    {
        Sim.activeWorld.unlocks.Find(unlock => unlock.reward is UnlockRewardMerchant)!.isCollected = false;
        screens.Pass(1.2f);
        Sim.activeWorld.showAdOffer = true;
        screens.Tap(Ui.panelUnlockReward.button);
        screens.Pass(1f);
        Assert.Equal(UiState.MODE, Ui.state);
        screens.Tap(Ui.panelMode.merchantItems[0].gameButton);
        screens.Pass(0.5f);
        Assert.Equal(UiState.MODE_MERCHANT_ITEM_SELECT, Ui.state);
        GoBack();
        // Nor does it call anybody back from the hub.
        screens.Tap(Ui.tabBarButtons[0].gameButton);
        screens.Pass(2f);
        Assert.Equal(UiState.HUB, Ui.state);
        screens.Tap(Ui.panelHub.buttonGameModeStandard.gameButton);
        screens.Pass(2f);
        Assert.Equal(UiState.AD_POPUP, Ui.state);
    }

    /// <summary>Its button would give what is not on it, and the scroll would come once more.</summary>
    [Fact]
    public void AMilestonesScrollStaysWhenThePrestigeBehindItOpensAMode()
    {
        Unlock milestone = Sim.activeWorld.unlocks[0];
        milestone.isCollected = false;
        screens.Pass(0.5f);
        Sim.worldCrusade.unlockMode!.isCollected = false;
        Sim.lastPrestigeRunstats = new PrestigeRunStat { stage = Simulator.REQUIRED_STAGE_FOR_TIME_CHALLENGE };
        Sim.activeWorld.activeChallenge.state = Challenge.State.SETUP;
        screens.Pass(1f);
        Assert.Equal((UiState.MODE_UNLOCK_REWARD, milestone), (Ui.state, Ui.unlockAboutToBeCollected));
        screens.Tap(Ui.panelUnlockReward.button);
        screens.Pass(1f);
        Assert.Equal((UiState.MODE_UNLOCK_REWARD, Sim.worldCrusade.unlockMode), (Ui.state, Ui.unlockAboutToBeCollected));
    }

    /// <summary>It opens only between two runs. Whoever had left this lesson alone stood in an empty battle, and had to prestige once more.</summary>
    [Fact]
    public void NoLessonHoldsBackANewMode()
    {
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.UNLOCKED;
        Sim.numArtifactSlotsMythical++;
        Sim.worldCrusade.unlockMode!.isCollected = false;
        Sim.lastPrestigeRunstats = new PrestigeRunStat { stage = Simulator.REQUIRED_STAGE_FOR_TIME_CHALLENGE };
        Sim.activeWorld.activeChallenge.state = Challenge.State.SETUP;
        screens.Pass(0.5f);
        Assert.Equal(UiState.MODE_UNLOCK_REWARD, Ui.state);
    }

    /// <summary>It leaves all buttons free. Whoever never pressed "Okay" got nothing for a whole run, and prestiged past the gold of the night.</summary>
    [Fact]
    public void AReminderThatIsLeftAloneHoldsNothingBack()
    {
        World world = Sim.activeWorld;
        Boss.LoadTotWave(1);
        TutorialManager.heroPrestigeReminder = TutorialManager.HeroPrestigeReminder.UNLOCKED;
        TutorialManager.postPrestige = TutorialManager.PostPrestige.IN_TAB;
        screens.Pass(0.1f);
        world.unlocks[0].isCollected = false;
        screens.Pass(0.1f);
        Assert.Equal(UiState.MODE_UNLOCK_REWARD, Ui.state);
        world.unlocks[0].isCollected = true;
        // Nor does another lesson take its place.
        TutorialManager.postPrestige = TutorialManager.PostPrestige.FIN;
        TutorialManager.heroPrestigeReminder = TutorialManager.HeroPrestigeReminder.UNLOCKED;
        TutorialManager.trinketShop = TutorialManager.TrinketShop.BEFORE_BEGIN;
        world.offlineGold = 100.0;
        Ui.state = UiState.NONE;
        screens.Pass(0.1f);
        Assert.Equal(UiState.OFFLINE_EARNINGS, Ui.state);
        world.offlineGold = 0.0;
        Ui.state = UiState.NONE;
        (TutorialManager.trinketShop, TutorialManager.heroPrestigeReminder) = (TutorialManager.TrinketShop.FIN, TutorialManager.HeroPrestigeReminder.UNLOCKED);
        Main.rewardToClaim = new PlayfabManager.RewardData { title = "Sorry", amountCredits = 45.0 };
        screens.Pass(1.5f);
        Assert.Equal(PanelGeneralPopup.State.SERVER_REWARD, Ui.panelGeneralPopup.state);
    }

    /// <summary>The question came back a second after every answer, and no present was ever handed over.</summary>
    [Fact]
    public void AnUpdateCanBeIgnored()
    {
        Outside.Settings = new Engine.Storage.Settings();
        Outside.Settings.Set("link.store", "https://example.org/store");
        PlayfabManager.optionalUpdate = true;
        screens.Pass(2f);
        Assert.Equal((UiState.GENERAL_POPUP, LM.Get("OPTIONAL_UPDATE_HEAD")), (Ui.state, Ui.panelGeneralPopup.textHeader.Text));
        screens.Tap(Ui.panelGeneralPopup.buttonNo);
        screens.Pass(2f);
        Assert.Equal(UiState.NONE, Ui.state);
        Main.rewardToClaim = new PlayfabManager.RewardData { title = "Sorry", amountCredits = 45.0 };
        screens.Pass(2f);
        Assert.Equal(PanelGeneralPopup.State.SERVER_REWARD, Ui.panelGeneralPopup.state);
    }

    [Fact]
    public void WhatAHamperHeldIsReadBeforeTheRiftGoesOn()
    {
        Sim.TrySwitchGameMode(GameMode.RIFT);
        var rift = (ChallengeRift)Sim.activeWorld.activeChallenge;
        Ui.state = UiState.SHOP_LOOTPACK_SUMMARY;
        TutorialManager.firstCharm = TutorialManager.FirstCharm.BEFORE_BEGIN;
        foreach (Challenge.State state in (Challenge.State[])[Challenge.State.ACTION, Challenge.State.WON])
        {
            (rift.numCharmSelection, rift.state) = (1, state);
            screens.Pass(0.5f);
            Assert.Equal(UiState.SHOP_LOOTPACK_SUMMARY, Ui.state);
        }
        screens.Tap(Ui.shopLootpackSummary.buttonDone);
        screens.Step();
        Assert.Equal(UiState.CHALLENGE_WIN, Ui.state);
    }

    /// <summary>Whoever cannot save loses what he does next, so he hears of it before any present, in a fight and in the hub.</summary>
    [Theory]
    [InlineData(UiState.NONE, Challenge.State.ACTION)]
    [InlineData(UiState.HUB, Challenge.State.SETUP)]
    public void ASaveThatFailsIsToldBeforeAnythingElse(UiState screen, Challenge.State challenge)
    {
        (Sim.activeWorld.offlineGold, Sim.activeWorld.showAdOffer, Sim.activeWorld.activeChallenge.state) = (100.0, true, challenge);
        SaveLoadManager.hasSaveFailed = true;
        Ui.state = screen;
        screens.Step();
        Assert.Equal((UiState.GENERAL_POPUP, LM.Get("UI_SAVE_FAILED")), (Ui.state, Ui.panelGeneralPopup.textBody.Text));
        Assert.Equal(screen == UiState.HUB, Ui.IsInHubMenus());
        // A tap that was meant for the battle.
        screens.Tap(Ui.panelGeneralPopup.buttonYes);
        Assert.Equal(UiState.GENERAL_POPUP, Ui.state);
        screens.Pass(0.5f);
        screens.Tap(Ui.panelGeneralPopup.buttonYes);
        Assert.NotEqual(LM.Get("UI_SAVE_FAILED"), Ui.state == UiState.GENERAL_POPUP ? Ui.panelGeneralPopup.textBody.Text : "");
        SaveLoadManager.hasSaveFailed = false;
    }

    /// <summary>This lesson pauses the fight, shuts every page and draws a curtain over the screen.</summary>
    [Fact]
    public void ASaveThatFailsIsToldInTheMiddleOfALesson()
    {
        TutorialManager.first = TutorialManager.First.ULTIMATE_SELECT;
        screens.Step();
        SaveLoadManager.hasSaveFailed = true;
        screens.Pass(0.6f);
        Assert.Equal(UiState.GENERAL_POPUP, Ui.state);
        screens.Tap(Ui.panelGeneralPopup.buttonYes);
        Assert.Equal((UiState.NONE, TutorialManager.First.ULTIMATE_SELECT), (Ui.state, TutorialManager.first));
        SaveLoadManager.hasSaveFailed = false;
    }

    [Fact]
    public void AReminderThatNobodySeesHoldsNothingBack()
    {
        TutorialManager.fightBossButton = TutorialManager.FightBossButton.WAIT;
        Sim.activeWorld.showAdOffer = true;
        screens.Step();
        Assert.Equal(UiState.AD_POPUP, Ui.state);

        Sim.activeWorld.showAdOffer = false;
        Ui.state = UiState.HEROES;
        GoBack();
        Assert.Equal(UiState.NONE, Ui.state);

        // A boss keeps this one silent. Whoever prestiged just then lost the gold of the night.
        TutorialManager.trinketShop = TutorialManager.TrinketShop.UNLOCKED;
        Boss.timeLeftBoss = 20f;
        screens.Step();
        Sim.activeWorld.offlineGold = 100.0;
        screens.Step();
        Assert.Equal(UiState.OFFLINE_EARNINGS, Ui.state);
    }

    /// <summary>After a night away many scrolls are due, and each pays with a rain over the battle.</summary>
    [Fact]
    public void TheNextScrollWaitsForTheRainOfTheLastOne()
    {
        World world = Sim.activeWorld;
        world.unlocks[0].isCollected = false;
        world.drops.Clear();
        world.RainCredits(30);
        screens.Pass(0.3f);
        Assert.Equal(UiState.NONE, Ui.state);
        world.drops.ForEach(drop => drop.state = Drop.State.GROUND);
        screens.Step();
        Assert.Equal(UiState.MODE_UNLOCK_REWARD, Ui.state);
    }

    /// <summary>Between two scrolls there is time for the fight, or to go to a page.</summary>
    [Fact]
    public void RewardsThatAreAllDueComeWithABreak()
    {
        World world = Sim.activeWorld;
        Unlock[] due = [.. world.unlocks.Where(unlock => unlock.reward is UnlockRewardRune).Take(2)];
        due[0].isCollected = due[1].isCollected = false;
        screens.Pass(1.2f);
        screens.Tap(Ui.panelUnlockReward.button);
        screens.Pass(1f);
        Assert.Equal((true, UiState.NONE), (due[0].isCollected, Ui.state));
        screens.Pass(2f);
        Assert.Equal((UiState.MODE_UNLOCK_REWARD, due[1]), (Ui.state, Ui.unlockAboutToBeCollected));
    }

    [Fact]
    public void NothingOpensWhileABossFightsAgainstTheClock()
    {
        Boss.timeLeftBoss = 20f;
        Sim.activeWorld.unlocks[0].isCollected = false;
        StoreManager.askedToAllowNotifications = StoreManager.areNotificationsAllowed = false;
        screens.Pass(2f);
        Assert.Equal(UiState.NONE, Ui.state);

        Boss.timeLeftBoss = 0f;
        screens.Step();
        Assert.Equal(UiState.MODE_UNLOCK_REWARD, Ui.state);
        Sim.activeWorld.unlocks[0].isCollected = true;
        Ui.state = UiState.NONE;
        screens.Pass(1.1f);
        Assert.Equal(UiState.GENERAL_POPUP, Ui.state);
    }

    [Fact]
    public void ABossReminderDoesNotHideTheEndOfAChallenge()
    {
        TutorialManager.fightBossButton = TutorialManager.FightBossButton.SHOW_BUTTON;
        Sim.activeWorld.activeChallenge.state = Challenge.State.SETUP;
        screens.Pass(1f);
        Assert.Equal(UiState.HUB, Ui.state);
    }

    [Fact]
    public void TheBackKeyStaysInTheHubAndOutOfLessons()
    {
        Ui.state = UiState.HUB_OPTIONS;
        Ui.hubOptions.panelAdvancedOptions.Node.Active = true;
        GoBack();
        Assert.Equal((UiState.HUB_OPTIONS, false), (Ui.state, Ui.hubOptions.panelAdvancedOptions.Node.Active));
        GoBack();
        GoBack();
        Assert.Equal(UiState.HUB, Ui.state);

        Ui.state = UiState.HEROES;
        TutorialManager.runeScreen = TutorialManager.RuneScreen.UNLOCKED;
        screens.Step();
        GoBack();
        Assert.Equal(UiState.HEROES, Ui.state);
    }

    /// <summary>After a prestige the player goes to the hub's artifacts, and may not have enough for one.</summary>
    [Fact]
    public void AnAdventureThatWaitsForItsTeamLeavesTheHubsWarningOpen()
    {
        Sim.activeWorld.activeChallenge.state = Challenge.State.SETUP;
        Ui.state = UiState.HUB_ARTIFACTS;
        Ui.state = UiState.CURRENCY_WARNING;
        screens.Pass(1.5f);
        Assert.Equal(UiState.CURRENCY_WARNING, Ui.state);
        screens.Tap(Ui.panelCurrencyWarning.buttonCancel);
        Assert.Equal(UiState.HUB_ARTIFACTS, Ui.state);
    }

    [Fact]
    public void TheBattleHearsOfACoveredScreenEvenWhenATapComesBetween()
    {
        World world = Sim.activeWorld;
        world.doTransition = world.isTransitioning = true;
        while (!Ui.HasCommand())
            screens.Step();
        Ui.command = new UiCommandUpgradeTotem();
        screens.Pass(0.1f);
        Assert.False(world.isTransitioning);
    }
}
