using Engine.Host;

namespace Ui;

// The screen that is shown. Every change goes through the setter, which prepares the panel and asks the frame for its contents.
public partial class UiManager
{
    // The next screen keeps the place to which its page was scrolled.
    private static bool zeroScrollViewContentY = true;

    private UiState _state;

    // Where the shown screen was opened.
    private UiState pageBefore;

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
                ShowMenuHeader(header);
            zeroScrollViewContentY = true;
            _state = value;
            scrollView.Enabled = !isScrollViewLocked;
        }
    }

    private void Open(UiState screen, UiState before)
    {
        // A popup that is opened anew must not lead back to itself: nobody would get out.
        if (screen == before)
            before = pageBefore;
        pageBefore = before;
        switch (screen)
        {
            case UiState.NONE:
                panelShop.isHubMode = false;
                OpenRun(screen);
                break;
            case UiState.HUB:
                panelHub.buttonGameModeStandard.Disableinfo();
                panelHub.buttonGameModeCrusade.Disableinfo();
                panelHub.buttonGameModeRift.Disableinfo();
                OpenHub(screen, SubContent.HUB);
                break;
            case UiState.MODE:
                panelMode.buttonAbandonChallenge.text!.Text = LM.Get(sim.currentGameMode == GameMode.RIFT ? "UI_MODE_ABANDON_RIFT" : "UI_MODE_ABANDON");
                OpenScrolling(screen, MenuContent.MODE);
                break;
            case UiState.HEROES:
                OpenScrolling(screen, MenuContent.HEROES);
                break;
            case UiState.ARTIFACTS:
                ResetArtifactList(before);
                SetArtifactScrollParent(1);
                ScrollArtifactsToTop(before);
                OpenRun(screen, MenuContent.ARTIFACTS, SubContent.ARTIFACTS);
                UpdateArtifactScroll();
                break;
            case UiState.HUB_ARTIFACTS:
                ResetArtifactList(before);
                UpdateArtifactScroll();
                SetArtifactScrollParent(2);
                ScrollArtifactsToTop(before);
                OpenHub(screen, SubContent.ARTIFACTS, SubContent.HUB_ARTIFACTS);
                break;
            case UiState.ARTIFACTS_CRAFT:
                OpenCrafting(before);
                break;
            case UiState.HEROES_GEAR:
                SetHeroSubTab(panelGearScreen.buttonTab);
                OpenRun(screen, MenuContent.HERO_SUB_SCREENS, SubContent.GEAR);
                break;
            case UiState.HEROES_SKILL:
                SetHeroSubTab(panelSkillsScreen.buttonTab);
                panelSkillsScreen.ResetSelectedSkill();
                OpenRun(screen, MenuContent.HERO_SUB_SCREENS, SubContent.SKILLS);
                break;
            case UiState.HEROES_NEW:
                PrepareNewHero(panelNewHero.buttonNewHeroBuy.Node);
                OpenRun(screen, MenuContent.HEROES, SubContent.NEW_HERO);
                break;
            case UiState.HEROES_RUNES:
                OpenRun(screen, MenuContent.RUNES);
                break;
            case UiState.MODE_UNLOCKS:
                OpenScrolling(screen, MenuContent.UNLOCKS);
                panelUnlocks.SetPanelPositions(sim.activeWorld.unlocks.Count);
                panelUnlocks.SetContentSize();
                break;
            case UiState.MODE_PRESTIGE:
                OpenRun(screen, MenuContent.MODE, SubContent.PRESTIGE);
                PreparePrestige();
                break;
            case UiState.MODE_MERCHANT_ITEM_SELECT:
                OpenRun(screen, MenuContent.MODE, SubContent.MERCHANT_ITEM);
                break;
            case UiState.MODE_UNLOCK_REWARD:
                OpenRun(screen, SubContent.UNLOCK_REWARD);
                OpenResult(panelUnlockReward);
                panelUnlockReward.returnToStateAfterFadeOut = false;
                AddUiSound(SoundArchieve.inst.uiUnlockPopup);
                break;
            case UiState.OFFLINE_EARNINGS:
                panelOfflineEarnings.timer = 0f;
                OpenRun(screen, SubContent.OFFLINE_EARNINGS);
                break;
            case UiState.CHALLENGE_WIN:
                OpenRun(screen, SubContent.CHALLENGE_WIN);
                panelChallengeWin.isRift = sim.currentGameMode == GameMode.RIFT;
                OpenResult(panelChallengeWin);
                break;
            case UiState.CHALLENGE_LOSE:
                OpenRun(screen, SubContent.CHALLENGE_LOSE);
                OpenLoss();
                break;
            case UiState.HUB_OPTIONS:
                OpenHub(screen, SubContent.OPTIONS);
                stateJustChanged = true;
                hubOptions.panelAdvancedOptions.OrderWidgetPositions(CountNotificationSwitches());
                break;
            case UiState.HUB_CREDITS:
                OpenHub(screen, SubContent.CREDITS);
                break;
            case UiState.HUB_MODE_SETUP:
                SetModeSetupButtons();
                OpenHub(screen, SubContent.MODE_SETUP);
                break;
            case UiState.HUB_MODE_SETUP_TOTEM:
                panelSelectTotem.selected = -1;
                OpenHub(screen, SubContent.MODE_SETUP, SubContent.SELECT_TOTEM);
                break;
            case UiState.HUB_MODE_SETUP_HERO:
                PrepareNewHero(panelNewHero.buttonSelectHero.Node);
                OpenHub(screen, SubContent.MODE_SETUP, SubContent.NEW_HERO);
                break;
            case UiState.UPDATE_REQUIRED:
                OpenHub(screen, SubContent.UPDATE_REQUIRED);
                panelUpdateRequired.Open(hasStore: StorePage.Length > 0);
                break;
            case UiState.AD_POPUP:
                if (panelShop.isHubMode)
                    OpenMenu(screen, false, -1, MenuContent.SHOP, SubContent.AD_POPUP, SubContent.HUB_SHOP);
                else
                    OpenRun(screen, SubContent.AD_POPUP);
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
            case UiState.HEROES_EVOLVE or UiState.HUB_DATABASE_EVOLVE:
                OpenEvolution(screen, before);
                break;
            case UiState.CHANGE_SKIN:
                OpenWardrobe(before);
                break;
            case UiState.SKIN_BUYING_WARNING:
                OpenSkinBuying();
                break;
            case UiState.HEROES_TRINKETS or UiState.SELECT_TRINKET:
                OpenTrinkets(screen);
                break;
            case UiState.HUB_DATABASE_HEROES or UiState.HUB_DATABASE_TOTEMS or UiState.HUB_DATABASE_TRINKETS:
                OpenDatabase(screen);
                break;
            case UiState.ARTIFACTS_REROLL:
                OpenReroll(before);
                break;
            case UiState.ARTIFACTS_INFO:
                OpenArtifactsInfo(before);
                break;
            case UiState.RIFT_SELECT_POPUP:
                OpenRiftSelect();
                break;
            case UiState.RIFT_EFFECTS_INFO:
                OpenRiftEffects(before);
                break;
            case UiState.CHARM_SELECTING:
                OpenCharmDraft();
                break;
            case UiState.RIFT_RUN_CHARMS:
                OpenRunningCharms();
                break;
            case UiState.HUB_CHARMS or UiState.CHARM_INFO_POPUP:
                OpenHubCharms(screen);
                break;
            case UiState.HUB_ACHIEVEMENTS:
                OpenAchievements();
                break;
            case UiState.SUPPORT_POPUP:
                OpenSupport();
                break;
            default:
                OpenShopState(screen, before);
                break;
        }
    }

    /// <summary>A page of the run, with its tab pressed.</summary>
    private void OpenRun(UiState screen, MenuContent content, params ReadOnlySpan<SubContent> panels) => OpenMenu(screen, false, GetTab(content), content, panels);

    /// <summary>Panels over the battle.</summary>
    private void OpenRun(UiState screen, params ReadOnlySpan<SubContent> panels) => OpenRun(screen, MenuContent.NONE, panels);

    private void OpenHub(UiState screen, params ReadOnlySpan<SubContent> panels) => OpenMenu(screen, true, -1, MenuContent.NONE, panels);

    private void OpenScrolling(UiState screen, MenuContent content, params ReadOnlySpan<SubContent> panels)
    {
        isScrollViewLocked = false;
        OpenRun(screen, content, panels);
    }

    private void SetHeroSubTab(GameButton? open)
    {
        foreach (GameButton? tab in (ReadOnlySpan<GameButton?>)[panelGearScreen.buttonTab, panelSkillsScreen.buttonTab, panelTrinketsScreen.buttonTab])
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
        panelArtifactScroller.CalculateContentSize(GetNumShownSlots());
    }

    private void ScrollArtifactsToTop(UiState before)
    {
        if (before is not (UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL or UiState.ARTIFACTS_INFO))
            panelArtifactScroller.SetScrollPosition(0f);
    }

    /// <summary>Over the list of artifacts, in the hub or in a run.</summary>
    private void OpenOverArtifacts(UiState screen, UiState page, SubContent panel)
    {
        if (page == UiState.ARTIFACTS)
            OpenRun(screen, MenuContent.ARTIFACTS, SubContent.ARTIFACTS, panel);
        else
            OpenHub(screen, SubContent.ARTIFACTS, SubContent.HUB_ARTIFACTS, panel);
    }

    private void OpenCrafting(UiState before)
    {
        panelArtifactsCraft.state = PanelArtifactsCraft.State.Begin;
        panelArtifactsCraft.updateDetails = true;
        panelArtifactsCraft.stoneBoxArtifact = panelArtifactScroller.buttonArtifacts[panelArtifactScroller.artifactCount].artifactStone;
        panelArtifactsCraft.stoneBoxArtifactsScreen = panelArtifactsCraft.stoneBoxArtifact.Node;
        panelArtifactsCraft.uistateToReturn = before;
        panelArtifactScroller.qpToShow = sim.GetArtifactTotalQuality();
        OpenOverArtifacts(UiState.ARTIFACTS_CRAFT, before, SubContent.ARTIFACT_CRAFT);
        sounds.Add(new SoundEventUiVariedVoiceSimple(SoundArchieve.inst.voAlchemistCraft, HeroIds.ALCHEMIST, 1f));
        sounds.Add(new SoundEventUiLooped(SoundArchieve.inst.uiAlchemyAmbient, HeroIds.ALCHEMY_AMBIENT, 1f));
    }

    private void OpenGeneralPopup()
    {
        const UiState SCREEN = UiState.GENERAL_POPUP;
        switch (panelGeneralPopup.state)
        {
            case PanelGeneralPopup.State.NONE: OpenRun(SCREEN, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.HUB: OpenHub(SCREEN, SubContent.HUB, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.OPTIONS: OpenHub(SCREEN, SubContent.OPTIONS, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.HARD_RESET: OpenHub(SCREEN, SubContent.OPTIONS, SubContent.GENERAL_POPUP, SubContent.HOLD_BAR); break;
            case PanelGeneralPopup.State.HUB_DAILY_SKIP: OpenHub(SCREEN, SubContent.ACHIEVEMENTS, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.MODE: OpenRun(SCREEN, MenuContent.MODE, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.SHOP when panelShop.isHubMode: OpenOverHubShop(SCREEN, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.SHOP: OpenOverShop(SCREEN, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.SERVER_REWARD: OpenRun(SCREEN, SubContent.SERVER_REWARD, SubContent.GENERAL_POPUP); break;
            case PanelGeneralPopup.State.SELECT_TRINKET:
                OpenRun(SCREEN, MenuContent.HERO_SUB_SCREENS, SubContent.TRINKETS, SubContent.SELECT_TRINKET, SubContent.GENERAL_POPUP, SubContent.TRINKET_QUESTION);
                break;
            case PanelGeneralPopup.State.DATABASE_TRINKET:
                OpenHub(SCREEN, SubContent.DATABASE, SubContent.DATABASE_TRINKETS, SubContent.GENERAL_POPUP, SubContent.TRINKET_QUESTION);
                break;
            default: throw new NotImplementedException();
        }
    }

    private void OpenStoreNotice(UiState before)
    {
        if (before is not (UiState.HUB or UiState.NONE))
            return;
        xiaomiWarningPopup.oldState = before;
        if (before == UiState.HUB)
            OpenHub(UiState.XIAOMI_WARNING_POPUP, SubContent.HUB, SubContent.STORE_NOTICE);
        else
            OpenRun(UiState.XIAOMI_WARNING_POPUP, SubContent.STORE_NOTICE);
    }

    /// <summary>The answer to a price that the player cannot pay.</summary>
    private void WarnOfMissing(PanelCurrencyWarning.PopupType missing)
    {
        panelCurrencyWarning.SetCurrency(missing);
        GoTo(UiState.CURRENCY_WARNING, SoundArchieve.inst.uiDefaultFailClick);
    }

    private void OpenCurrencyWarning(UiState before)
    {
        const UiState SCREEN = UiState.CURRENCY_WARNING;
        currencyWarningInHub = before is UiState.HUB_ARTIFACTS or UiState.HUB_DATABASE_HEROES;
        switch (before)
        {
            case UiState.MODE: OpenRun(SCREEN, MenuContent.MODE, SubContent.CURRENCY_WARNING); break;
            case UiState.ARTIFACTS or UiState.HUB_ARTIFACTS: OpenOverArtifacts(SCREEN, before, SubContent.CURRENCY_WARNING); break;
            case UiState.HEROES_GEAR: OpenRun(SCREEN, MenuContent.HERO_SUB_SCREENS, SubContent.CURRENCY_WARNING, SubContent.GEAR); break;
            case UiState.MODE_MERCHANT_ITEM_SELECT: OpenRun(SCREEN, MenuContent.MODE, SubContent.MERCHANT_ITEM, SubContent.CURRENCY_WARNING); break;
            case UiState.SHOP_CHARM_PACK_SELECT: OpenOverEitherShop(SCREEN, SubContent.CHARM_PACK, SubContent.CURRENCY_WARNING); break;
            case UiState.SHOP_TRINKET_OPEN_POPUP: OpenOverEitherShop(SCREEN, SubContent.TRINKET_PACK, SubContent.CURRENCY_WARNING); break;
            case UiState.HUB_DATABASE_HEROES: OpenHub(SCREEN, SubContent.DATABASE, SubContent.DATABASE_HEROES, SubContent.CURRENCY_WARNING); break;
        }
        panelCurrencyWarning.buttonCancel.onClick = () =>
        {
            state = before;
            Log.Message(before.ToString());
        };
    }
}
