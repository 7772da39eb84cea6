using Engine.Host;

namespace Ui;

// The screen that is shown. Every change goes through the setter, which prepares the panel and asks the frame for its contents.
public partial class UiManager
{
    // The next screen keeps the place to which its page was scrolled.
    private static bool zeroScrollViewContentY = true;

    private UiState _state;

    /// <summary>Setting it again opens the screen anew.</summary>
    public UiState state
    {
        get => _state;
        set
        {
            UiState before = _state;
            isScrollViewLocked = true;
            if (value != before)
                stateJustChanged = true;
            Open(value, before);
            if (before is UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL && value is not (UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL))
                sounds.Add(new SoundEventCancelBy(HeroIds.ALCHEMY_AMBIENT));
            // A popup without a header of its own leaves the one behind it as it is.
            if (GetMenuHeaderText(value) is { Length: > 0 } header)
                textMenuHeader.Text = header;
            zeroScrollViewContentY = true;
            _state = value;
            scrollView.Enabled = !isScrollViewLocked;
        }
    }

    private void Open(UiState screen, UiState before)
    {
        switch (screen)
        {
            case UiState.NONE:
                panelShop.isHubMode = false;
                OpenRun(screen, -1, -1);
                break;
            case UiState.HUB:
                panelHub.buttonGameModeStandard.Disableinfo();
                panelHub.buttonGameModeCrusade.Disableinfo();
                panelHub.buttonGameModeRift.Disableinfo();
                OpenHub(screen, -1, 18);
                break;
            case UiState.MODE:
                panelMode.buttonAbandonChallenge.text!.Text = LM.Get(sim.currentGameMode == GameMode.RIFT ? "UI_MODE_ABANDON_RIFT" : "UI_MODE_ABANDON");
                OpenScrolling(screen, 1, 1);
                break;
            case UiState.HEROES:
                OpenScrolling(screen, 2, 2);
                break;
            case UiState.ARTIFACTS:
                ResetArtifactList(before);
                SetArtifactScrollParent(1);
                ScrollArtifactsToTop(before);
                OpenRun(screen, 3, 3, 47);
                UpdateArtifactScroll();
                break;
            case UiState.HUB_ARTIFACTS:
                ResetArtifactList(before);
                UpdateArtifactScroll();
                SetArtifactScrollParent(2);
                ScrollArtifactsToTop(before);
                OpenHub(screen, -1, 47, 48);
                break;
            case UiState.ARTIFACTS_CRAFT:
                OpenCrafting(before);
                break;
            case UiState.HEROES_GEAR:
                SetHeroSubTab(panelGearScreen.buttonTab);
                OpenRun(screen, 2, 5, 0);
                break;
            case UiState.HEROES_SKILL:
                SetHeroSubTab(panelSkillsScreen.buttonTab);
                panelSkillsScreen.ResetSelectedSkill();
                OpenRun(screen, 2, 5, 1);
                break;
            case UiState.HEROES_NEW:
                PrepareNewHero(panelNewHero.buttonNewHeroBuy.Node);
                OpenRun(screen, 2, 2, 11);
                break;
            case UiState.HEROES_RUNES:
                OpenRun(screen, 2, 7);
                break;
            case UiState.MODE_UNLOCKS:
                OpenScrolling(screen, 1, 6);
                panelUnlocks.SetPanelPositions(sim.activeWorld.unlocks.Count);
                panelUnlocks.SetContentSize();
                break;
            case UiState.MODE_PRESTIGE:
                OpenRun(screen, 1, 1, 7);
                PreparePrestige();
                break;
            case UiState.MODE_MERCHANT_ITEM_SELECT:
                OpenRun(screen, 1, 1, 9);
                break;
            case UiState.MODE_UNLOCK_REWARD:
                OpenRun(screen, -1, -1, 8);
                OpenResult(panelUnlockReward);
                panelUnlockReward.returnToStateAfterFadeOut = false;
                AddUiSound(SoundArchieve.inst.uiUnlockPopup);
                break;
            case UiState.OFFLINE_EARNINGS:
                panelOfflineEarnings.timer = 0f;
                OpenRun(screen, -1, -1, 10);
                break;
            case UiState.CHALLENGE_WIN:
                OpenRun(screen, -1, -1, 15);
                panelChallengeWin.isRift = sim.currentGameMode == GameMode.RIFT;
                OpenResult(panelChallengeWin);
                break;
            case UiState.CHALLENGE_LOSE:
                OpenRun(screen, -1, -1, 16);
                OpenLoss();
                break;
            case UiState.HUB_OPTIONS:
                OpenHub(screen, -1, 19);
                stateJustChanged = true;
                hubOptions.panelAdvancedOptions.OrderWidgetPositions(CountNotificationSwitches());
                break;
            case UiState.HUB_CREDITS:
                OpenHub(screen, -1, 26);
                break;
            case UiState.HUB_MODE_SETUP:
                SetModeSetupButtons();
                OpenHub(screen, -1, 14);
                break;
            case UiState.HUB_MODE_SETUP_TOTEM:
                panelSelectTotem.selected = -1;
                OpenHub(screen, -1, 14, 12);
                break;
            case UiState.HUB_MODE_SETUP_HERO:
                PrepareNewHero(panelNewHero.buttonSelectHero.Node);
                OpenHub(screen, -1, 14, 11);
                break;
            case UiState.UPDATE_REQUIRED:
                OpenHub(screen, -1, 27);
                panelUpdateRequired.Open(hasStore: StorePage.Length > 0);
                break;
            case UiState.AD_POPUP:
                if (panelShop.isHubMode)
                    OpenMenu(screen, false, -1, 4, 20, 49);
                else
                    OpenRun(screen, -1, -1, 20);
                panelAdPopup.timer = 0f;
                break;
            case UiState.XIAOMI_WARNING_POPUP:
                OpenStoreNotice(before);
                break;
            case UiState.GENERAL_POPUP:
                OpenGeneralPopup();
                break;
            case UiState.CURRENCY_WARNING:
                OpenCurrencyWarning(before);
                break;
            default:
                OpenShopState(screen, before);
                break;
        }
    }

    private void OpenRun(UiState screen, int tab, int content, int sub = -1, int extra = -1) => OpenMenu(screen, false, tab, content, sub, extra);

    private void OpenHub(UiState screen, int content, int sub, int extra = -1, int extra2 = -1) => OpenMenu(screen, true, -1, content, sub, extra, extra2);

    private void OpenScrolling(UiState screen, int tab, int content)
    {
        isScrollViewLocked = false;
        OpenRun(screen, tab, content);
    }

    private void SetHeroSubTab(GameButton? open)
    {
        foreach (GameButton? tab in (ReadOnlySpan<GameButton?>)[panelGearScreen.buttonTab, panelSkillsScreen.buttonTab])
            tab?.interactable = tab != open;
    }

    private void PrepareNewHero(Engine.Scene.Node button)
    {
        panelNewHero.objectButton = button;
        panelNewHero.selected = -1;
        panelNewHero.SetScrollToZero();
    }

    private void PreparePrestige()
    {
        panelPrestige.SetSmallInfo();
        if (sim.lastPrestigeRunstats == null || sim.numPrestiges < 1)
            panelPrestige.SetWithoutLastRunInfo();
        else if (sim.numPrestiges < 3)
            panelPrestige.SetPreLastRunInfo();
        else
            panelPrestige.SetWithLastRunInfo();
    }

    private static void OpenResult(PanelChallengeWin panel)
    {
        panel.timer = 0f;
        panel.fadingOut = false;
        panel.SetStartPosition();
        panel.FadeIn();
    }

    private void OpenLoss()
    {
        const int LOSSES_BEFORE_HINT = 2;
        panelChallengeLose.timer = 0f;
        panelChallengeLose.fadingOut = false;
        panelChallengeLose.isRift = sim.currentGameMode == GameMode.RIFT;
        panelChallengeLose.showRiftHint = false;
        World rifts = sim.GetWorld(GameMode.RIFT);
        if (panelChallengeLose.isRift && rifts.sameRiftChallengeLoseCount > LOSSES_BEFORE_HINT)
        {
            panelChallengeLose.showRiftHint = true;
            rifts.sameRiftChallengeLoseCount = 0;
        }
        panelChallengeLose.SetStartPosition();
        panelChallengeLose.FadeIn();
    }

    private void ResetArtifactList(UiState before)
    {
        if (before == UiState.ARTIFACTS_CRAFT)
            panelArtifactsCraft.stoneBoxArtifactsScreen?.Active = true;
        panelArtifactScroller.unlockButtonWaitingForConfirm = false;
        panelArtifactScroller.selectedArtifactIndex = -1;
        panelArtifactScroller.CalculateContentSize(sim.numArtifactSlots);
    }

    private void ScrollArtifactsToTop(UiState before)
    {
        if (before is not (UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL or UiState.ARTIFACTS_INFO))
            panelArtifactScroller.SetScrollPosition(0f);
    }

    private void OpenCrafting(UiState before)
    {
        panelArtifactsCraft.state = PanelArtifactsCraft.State.Begin;
        panelArtifactsCraft.updateDetails = true;
        panelArtifactsCraft.stoneBoxArtifact = panelArtifactScroller.buttonArtifacts[panelArtifactScroller.artifactCount].artifactStone;
        panelArtifactsCraft.stoneBoxArtifactsScreen = panelArtifactsCraft.stoneBoxArtifact.Node;
        panelArtifactsCraft.uistateToReturn = before;
        panelArtifactScroller.qpToShow = sim.GetArtifactTotalQuality();
        if (before == UiState.ARTIFACTS)
            OpenRun(UiState.ARTIFACTS_CRAFT, 3, 3, 2, 47);
        else
            OpenHub(UiState.ARTIFACTS_CRAFT, -1, 2, 47, 48);
        sounds.Add(new SoundEventUiVariedVoiceSimple(SoundArchieve.inst.voAlchemistCraft, HeroIds.ALCHEMIST, 1f));
        sounds.Add(new SoundEventUiLooped(SoundArchieve.inst.uiAlchemyAmbient, HeroIds.ALCHEMY_AMBIENT, 1f));
    }

    private void OpenGeneralPopup()
    {
        const UiState SCREEN = UiState.GENERAL_POPUP;
        switch (panelGeneralPopup.state)
        {
            case PanelGeneralPopup.State.NONE: OpenRun(SCREEN, -1, -1, 29); break;
            case PanelGeneralPopup.State.OPTIONS: OpenHub(SCREEN, -1, 19, 29); break;
            case PanelGeneralPopup.State.HARD_RESET: OpenHub(SCREEN, -1, 19, 29, 30); break;
            case PanelGeneralPopup.State.MODE: OpenRun(SCREEN, 1, 1, 29); break;
            case PanelGeneralPopup.State.SHOP when panelShop.isHubMode: OpenHub(SCREEN, 4, 29, 49); break;
            case PanelGeneralPopup.State.SHOP: OpenOverShop(SCREEN, 29); break;
            case PanelGeneralPopup.State.SERVER_REWARD: OpenRun(SCREEN, -1, -1, 25, 29); break;
            default: throw new NotImplementedException();
        }
    }

    private void OpenStoreNotice(UiState before)
    {
        if (before is not (UiState.HUB or UiState.NONE))
            return;
        xiaomiWarningPopup.oldState = before;
        if (before == UiState.HUB)
            OpenHub(UiState.XIAOMI_WARNING_POPUP, -1, 18, 42);
        else
            OpenRun(UiState.XIAOMI_WARNING_POPUP, -1, -1, 42);
    }

    private void OpenCurrencyWarning(UiState before)
    {
        const UiState SCREEN = UiState.CURRENCY_WARNING;
        currencyWarningInHub = before == UiState.HUB_ARTIFACTS;
        switch (before)
        {
            case UiState.MODE: OpenRun(SCREEN, 1, 1, 24); break;
            case UiState.ARTIFACTS: OpenRun(SCREEN, 3, 3, 24, 47); break;
            case UiState.HEROES_GEAR: OpenRun(SCREEN, 2, 5, 24, 0); break;
            case UiState.MODE_MERCHANT_ITEM_SELECT: OpenRun(SCREEN, 1, 1, 9, 24); break;
            case UiState.HUB_ARTIFACTS: OpenHub(SCREEN, -1, 47, 48, 24); break;
        }
        panelCurrencyWarning.buttonCancel.onClick = () =>
        {
            state = before;
            Log.Message(before.ToString());
        };
    }
}
