using Engine.Host;
using Engine.Scene;

namespace Ui;

// What happens once, before the first frame.
public partial class UiManager
{
    public void Init(Simulator sim, SoundManager soundManager)
    {
        this.sim = sim;
        this.soundManager = soundManager;
        InitUiData();
        SetGoldSprites();
        toInits = [];
        toUpdates = [];
        InitUnlockPanels(sim.GetMaxNumOfUnlocks());
        InitAchievements();
        RegisterObjects(Node);
        CallToInits();

        InitSkillButtons();
        InitTabBarButtons();
        InitPanelHeroes();
        InitNewHero();
        InitSkills();
        InitGear();
        InitHeroSkinChanger();
        InitShop();
        InitHubOptions();
        InitMode();
        InitMerchantItemSelect();
        InitOfflineEarnings();
        InitHubModeSetup();
        InitRunes();
        InitAdPopup();
        InitTutorial();
        InitDatabase();
        InitTrinkets();
        InitSelectTrinket();
        InitDatabaseTrinket();
        InitMine();
        InitSupportPopup();
        InitArtifactReroll();
        InitSkinBuyingPopup();
        InitRiftSelectPopup();
        InitPanelCharmSelect();
        InitPanelCharmPackSelect();
        InitPanelCharmPackOpening();
        InitArtifactScroller();
        InitPanelBuyFlashCharmPopup();
        InitRunCharms();
        InitHubCharms();
        WireButtons();
        CallToInits();

        EnableSingleMenuContent(MenuContent.NONE);
        panelNewHero.uiManager = this;
        timerStageSkip = periodStageSkip;
        heroUnlockHintKeys = sim.GetHeroUnlockHintStrings();
        OpenFirstScreen();
        Log.Guard(() => Wiring.Check(Node));
    }

    private void OpenFirstScreen()
    {
        bool isInRun = sim.IsGameModeAlreadySetup(sim.currentGameMode);
        if (isInRun)
            InitStringsTabBarButtons();
        state = isInRun ? UiState.NONE : UiState.HUB;
        InitMusic();
    }

    /// <summary>Begins anew with a game that has taken the running one's place; nothing may lead back to that one.</summary>
    public void ShowOtherGame(Simulator sim)
    {
        this.sim = sim;
        command = null;
        selectedHeroGearSkills = null;
        selectedShopPack = null;
        acceptingServerReward = false;
        unlockAboutToBeCollected = null;
        worldInTransition = null;
        panelHubModeSetup.totemDatabase = null;
        Array.Clear(panelHubModeSetup.heroDatabases);
        panelHubTotems.SetSelectedTotem(0);
        panelArtifactScroller.isLookingAtMythical = false;
        // The lesson that would open it has gone, too.
        panelHub.buttonGameModeRift.forceLockState = false;
        // A curtain that is closing shows the first screen, not where that game was going.
        panelTransitionSpine.willCallTransitionEvent = panelTransitionSpine.callTransitionEventNow = false;
        OpenFirstScreen();
        // The model's own word for it is not heard in the hub.
        if (state == UiState.HUB)
            sounds.Add(new SoundEventCancelAll());
        stateJustChanged = true;
    }

    private void WireButtons()
    {
        OpensWith(panelHub.buttonArtifacts, UiState.HUB_ARTIFACTS);
        OpensWith(panelHub.buttonOptions, UiState.HUB_OPTIONS);
        OpensWith(panelHub.buttonShop, UiState.HUB_SHOP);
        BacksWith(panelHubartifacts.buttonBack, UiState.HUB);
        BacksWith(panelCredits.buttonBack, UiState.HUB_OPTIONS);
        panelHub.buttonCollectRiftReward.onClick = OnClickedCollectRiftReward;
        SetModeButton(panelHub.buttonGameModeStandard, GameMode.STANDARD);
        SetModeButton(panelHub.buttonGameModeCrusade, GameMode.CRUSADE);
        SetModeButton(panelHub.buttonGameModeRift, GameMode.RIFT);
        panelHub.buttonGameModeRift.dontAutoEnableBar = true;
        panelHeroEvolveSkin.buttonClose.onClick = OnClickedPanelHeroEvolve;
        panelChallengeWin.button.onClick = () => OnClickedChallengeWinCollect();
        panelChallengeLose.button.onClick = () => OnClickedChallengeLoseOk();
        panelUpdateRequired.gameButton.onClick = OnClickedUpdateRequiredOkay;
        panelHub.buttonAchievements.onClick = OnClickedHubAchievements;
        dailyQuestIndicatorWidget.button.onClick = OnClickedDailyQuestWidget;
    }

    private void OpensWith(GameButton button, UiState screen) => button.onClick = () => GoTo(screen, SoundArchieve.inst.uiTabSwitch);

    private void BacksWith(GameButton button, UiState screen) => button.onClick = () => GoTo(screen, SoundArchieve.inst.uiMenuBack);

    /// <summary>What most buttons do: another screen, and a sound.</summary>
    private void GoTo(UiState screen, Engine.Sound.AudioClip sound)
    {
        state = screen;
        AddUiSound(sound);
    }

    private void OnClickedCollectRiftReward()
    {
        command = new UiCommandCollectRiftReward
        {
            startPos = panelHub.buttonCollectRiftReward.Node.Position,
            invPos = panelCurrencyOnTop[0].panelCurrency.GetCurrencyPosition() - 0.425f * Vector3.UnitX,
        };
        AddUiSound(SoundArchieve.inst.uiLootpackSelect, 2);
    }
}
