using Engine.Widgets;

namespace Tests;

/// <summary>Offers of films, what they pay, and the warnings of what is missing.</summary>
public sealed class FilmTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;

    public void Dispose() => screens.Dispose();

    [Fact]
    public void TheDragonAsksAndPaysWithOnePopup()
    {
        World world = screens.sim.activeWorld;
        (world.adRewardCurrencyType, world.adRewardAmount, world.showAdOffer) = (CurrencyType.CREDITS, 7.0, true);
        PanelAdPopup popup = Ui.panelAdPopup;
        // Whoever still taps on the fight answers nothing.
        screens.Step();
        screens.Tap(popup.buttonCancel);
        screens.Tap(popup.buttonWatch);
        screens.Pass(0.5f);
        Assert.Equal((UiState.AD_POPUP, "UI_AD_TITLE", "UI_AD_WATCH_DESC_GEMS", "7"), (Ui.state, Key(popup.textTitle), Key(popup.textOffer), popup.menuShowCurrency.text.Text));
        Assert.Equal((true, true, false), (popup.buttonWatch.Node.Active, popup.buttonCancel.Node.Active, popup.buttonCollect.Node.Active));
        screens.Tap(popup.buttonCancel);
        Assert.Equal(UiState.NONE, Ui.state);

        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge(), shouldGiveReward = true };
        screens.Pass(0.5f);
        Assert.Equal((UiState.AD_POPUP, "UI_AD_COLLECT_GEMS", true), (Ui.state, Key(popup.textTitle), popup.buttonCollect.Node.Active));
        world.drops.Clear();
        screens.Tap(popup.buttonCollect);
        screens.Step();
        Assert.Equal((UiState.NONE, false), (Ui.state, RewardedAdManager.inst.shouldGiveReward));
        Assert.Equal(7, world.drops.Count(drop => drop is DropCurrency { currencyType: CurrencyType.CREDITS }));
    }

    /// <summary>It had become due behind the offer, and the reward was out of sight until it was over.</summary>
    [Fact]
    public void NoLessonBeginsBeforeAFilmHasPaid()
    {
        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge() };
        screens.sim.activeWorld.showAdOffer = true;
        screens.Pass(1f);
        TutorialManager.mythicalArtifactsTab = TutorialManager.MythicalArtifactsTab.BEFORE_BEGIN;
        screens.Tap(Ui.panelAdPopup.buttonWatch);
        RewardedAdManager.inst.OnRewardVideoValidated();
        RewardedAdManager.inst.isWatchingAd = false;
        screens.Pass(0.5f);
        Assert.Equal(UiState.AD_POPUP, Ui.state);
    }

    /// <summary>A lesson had held both back. Whoever watched the second film lost what the first one owed.</summary>
    [Fact]
    public void FreeGemsArePaidBeforeTheDragonOffersAnotherFilm()
    {
        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge(), shouldGiveRewardCapped = true };
        screens.sim.activeWorld.showAdOffer = true;
        screens.Pass(1f);
        screens.Tap(Ui.panelAdPopup.buttonCollect);
        screens.Pass(1f);
        screens.Tap(Ui.panelAdPopup.buttonWatch);
        Assert.Equal((false, true), (RewardedAdManager.inst.shouldGiveRewardCapped, RewardedAdManager.inst.isWatchingAd));
    }

    /// <summary>A lesson that leaves the shop open holds back the reward. A second film took the first one's place.</summary>
    [Fact]
    public void FreeGemsArePaidBeforeAnotherFilmForThem()
    {
        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge(), shouldGiveRewardCapped = true };
        TutorialManager.ringPrestigeReminder = TutorialManager.RingPrestigeReminder.UNLOCKED;
        Ui.state = UiState.SHOP;
        Ui.OnClickedFreeCredits();
        screens.Step();
        Assert.Equal((UiState.NONE, false), (Ui.state, RewardedAdManager.inst.isWatchingAdCapped));
    }

    [Fact]
    public void TheDragonWaitsForAnAnswerAfterAFilmForFreeGemsHasFailed()
    {
        World world = screens.sim.worldStandard;
        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge() };
        RewardedAdManager.inst.PrepareToShowRewardedVideoCapped(screens.sim);
        RewardedAdManager.inst.OnAdError("torn film");
        // He pays at once at times.
        while (!world.showAdOffer)
            world.ActivateAdDragon();
        world.UpdateAdDragon(0.1f);
        Assert.Equal(World.AdDragonState.WAIT_UI, world.adDragonState);
    }

    /// <summary>Whoever closes the game before he collects finds the reward again.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARewardThatWaitsIsSaved(bool isFromDragon)
    {
        screens.sim.worldStandard.adRewardCurrencyType = CurrencyType.SCRAPS;
        screens.sim.SwitchGameMode(GameMode.RIFT);
        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge(), shouldGiveReward = isFromDragon, shouldGiveRewardCapped = !isFromDragon };
        string save = SaveLoadManager.GetJsonOfCurrentState(screens.sim, true, TrustedTime.Get());

        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge(), canGiveCrashReward = true };
        var loaded = new Simulator();
        loaded.InitLoad(SaveLoadManager.Load(save));
        Assert.Equal((isFromDragon, !isFromDragon), (RewardedAdManager.inst.shouldGiveReward, RewardedAdManager.inst.shouldGiveRewardCapped));
        Assert.Equal(isFromDragon ? CurrencyType.SCRAPS : CurrencyType.CREDITS, loaded.worldStandard.adRewardCurrencyType);

        // The dragon pays where it lives, free gems are paid everywhere.
        screens.Pass(0.5f);
        Assert.Equal(isFromDragon, Ui.state != UiState.AD_POPUP);
        screens.sim.SwitchGameMode(GameMode.STANDARD);
        screens.Pass(0.5f);
        Assert.Equal(UiState.AD_POPUP, Ui.state);
    }

    [Fact]
    public void FreeGemsRainOnTheHubsShop()
    {
        // A boss keeps a lesson silent meanwhile.
        TutorialManager.trinketShop = TutorialManager.TrinketShop.UNLOCKED;
        ((ChallengeStandard)screens.sim.worldStandard.activeChallenge).timeLeftBoss = 20f;
        screens.Step();
        Ui.state = UiState.HUB_SHOP;
        RewardedAdManager.inst = new RewardedAdManager { adBridge = new TestBridge(), shouldGiveRewardCapped = true };
        screens.Pass(0.5f);
        Assert.Equal((UiState.AD_POPUP, true), (Ui.state, Ui.IsInHubMenus()));
        screens.sim.activeWorld.drops.Clear();
        screens.Tap(Ui.panelAdPopup.buttonCollect);
        screens.Step();
        Assert.Equal(UiState.HUB_SHOP, Ui.state);
        Assert.All(screens.sim.activeWorld.drops, drop => Assert.Equal(UiState.HUB_SHOP, drop.uiState));
        Assert.Equal(5, screens.sim.activeWorld.drops.Count);
    }

    /// <summary>The warning lies over the page that it came from, and leads back to it.</summary>
    [Theory]
    [InlineData(UiState.MODE)]
    [InlineData(UiState.ARTIFACTS)]
    [InlineData(UiState.HEROES_GEAR)]
    [InlineData(UiState.HUB_ARTIFACTS)]
    public void AWarningClosesToItsScreen(UiState screen)
    {
        Ui.selectedHeroGearSkills = screens.sim.activeWorld.heroes[0];
        Ui.state = screen;
        screens.Pass(0.5f);
        Ui.panelCurrencyWarning.SetCurrency(PanelCurrencyWarning.PopupType.EVOLVE, "rare", 2);
        Ui.state = UiState.CURRENCY_WARNING;
        screens.Pass(0.5f);
        VhoBehaviour page = screen switch { UiState.MODE => Ui.panelMode, UiState.HEROES_GEAR => Ui.panelGearScreen, _ => Ui.panelArtifactScroller };
        Assert.True(page.Node.ActiveInHierarchy);
        Assert.True(Ui.panelCurrencyWarning.imageQuestionMark.Active);
        Assert.Contains("rare", Ui.panelCurrencyWarning.textOffer.Text);
        screens.Tap(Ui.panelCurrencyWarning.buttonCancel);
        Assert.Equal(screen, Ui.state);
    }

    /// <summary>Nobody is told to unlock a slot when there is none left, or none to be bought.</summary>
    [Theory]
    [InlineData(false, false, "UI_WARNING_NO_ARTIFACT_SLOTS_DESC")]
    [InlineData(false, true, "UI_WARNING_ARTIFACTS_FULL_DESC")]
    [InlineData(true, false, "UI_WARNING_NO_MYTHICAL_SLOTS_DESC")]
    [InlineData(true, true, "UI_WARNING_ARTIFACTS_FULL_DESC")]
    public void CraftingWithFullSlotsTellsWhetherMoreCanBeUnlocked(bool isMythical, bool isComplete, string text)
    {
        Simulator sim = screens.sim;
        sim.numArtifactSlots = Simulator.MAX_NUM_ARTIFACT_SLOTS - (isComplete ? 0 : 1);
        sim.numArtifactSlotsMythical = Simulator.NEW_MYTHICAL_ARTIFACT_COSTS.Length - (isComplete ? 1 : 2);
        while (sim.TryCraftNewArtifact(isMythical))
        {
        }

        Ui.panelArtifactScroller.isLookingAtMythical = isMythical;
        Ui.state = UiState.ARTIFACTS;
        screens.Pass(0.5f);
        screens.Tap(Ui.panelArtifactScroller.craftButton.gameButton);
        Assert.Equal((UiState.CURRENCY_WARNING, LM.Get(text)), (Ui.state, Ui.panelCurrencyWarning.textOffer.Text));
    }

    private static string Key(Label label) => ((string[])["UI_AD_TITLE", "UI_AD_WATCH_DESC_GEMS", "UI_AD_COLLECT_GEMS"]).FirstOrDefault(key => LM.Get(key) == label.Text, label.Text);
}
