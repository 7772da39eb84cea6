using Engine.Host;

namespace Ui;

// The options: most change the game at once, sound and music wait for the model's next step.
public partial class UiManager
{
    private Shown<long> shownSecondsSinceSave;

    private void InitHubOptions()
    {
        HubOptions page = hubOptions;
        page.uiManager = this;
        page.textVersion.Text = Cheats.version;
        page.buttonSoundOnOff.gameButton.onClick = OnClickedSoundOnOff;
        page.buttonMusicOnOff.gameButton.onClick = OnClickedMusicOnOff;
        BacksWith(page.buttonBack, UiState.HUB);
        OpensWith(page.buttonCredits, UiState.HUB_CREDITS);
        page.buttonAchievements.onClick = OnClickedAchievements;
        page.buttonLeaderboards.onClick = OnClickedLeaderboards;
        page.buttonLanguage.onClick = OnClickedLanguageChange;
        page.buttonCloudSave.onClick = OnClickedCloudSave;
        page.buttonDeleteSave.onClick = OnClickedDeleteSave;
        page.buttonSecret.onClick = OnClickedSecretButton;
        InitLinks(page);

        PanelAdvancedOptions panel = page.panelAdvancedOptions;
        panel.compassWidget.toggleButton.gameButton.onClick = OnClickedCompassOnOff;
        panel.lowPowerWidget.toggleButton.gameButton.onClick = OnClickedLowPowerOnOff;
        panel.appSleepWidget.toggleButton.gameButton.onClick = OnClickedAppSleepOnOff;
        panel.notationWidget.toggleButton.gameButton.onClick = OnClickedNotationOnOff;
        panel.cooldownUiWidget.toggleButton.gameButton.onClick = OnClickedSecondaryCdUiOnOff;
        panel.notificationsWidget.toggleButton.gameButton.onClick = OnClickedNotificationsOnOff;
        WireNotice(panel.minesToggle, () => StoreManager.mineNotifications = !StoreManager.mineNotifications);
        WireNotice(panel.specialOffersToggle, () => StoreManager.specialOffersNotifications = !StoreManager.specialOffersNotifications);
        WireNotice(panel.freeChestsToggle, () => StoreManager.freeChestsNotifications = !StoreManager.freeChestsNotifications);
        WireNotice(panel.sideQuestsToggle, () => StoreManager.sideQuestNotifications = !StoreManager.sideQuestNotifications);
    }

    private void WireNotice(ToggleWidget widget, Action change) => widget.toggleButton.gameButton.onClick = () =>
    {
        change();
        OnClickedAdvancedNotifOnOff();
    };

    private static void AddSwitchSound() => AddUiSound(SoundArchieve.inst.uiTabSwitch);

    private void OnOptionChanged()
    {
        sim.activeWorld.shouldSoftSave = true;
        AddSwitchSound();
    }

    public void OnClickedSoundOnOff()
    {
        command = new UiCommandSoundOnOff();
        OnOptionChanged();
    }

    public void OnClickedMusicOnOff()
    {
        command = new UiCommandMusicOnOff();
        OnOptionChanged();
    }

    public void OnClickedAchievements()
    {
        Outside.GameService.ShowAchievements();
        AddSwitchSound();
    }

    public void OnClickedLeaderboards()
    {
        // Another folder knows nothing of it yet.
        if (sim.maxStagePrestigedAt > 0)
            StoreManager.ReportMaxStage(sim.maxStagePrestigedAt);
        Outside.GameService.ShowLeaderboard();
        AddSwitchSound();
    }

    public void OnClickedLanguageChange()
    {
        do
            LM.SelectLanguage(LM.GetNextLanguage());
        while (!LM.CanWrite(LM.currentLanguage));
        InitStrings();
        stateJustChanged = true;
        OnOptionChanged();
    }

    public void OnClickedCompassOnOff()
    {
        sim.compassDisabled = !sim.compassDisabled;
        OnOptionChanged();
    }

    public void OnClickedLowPowerOnOff()
    {
        sim.prefers30Fps = !sim.prefers30Fps;
        Screen.TargetFrameRate = sim.prefers30Fps ? 30 : 60;
        OnOptionChanged();
    }

    public void OnClickedAppSleepOnOff()
    {
        sim.appNeverSleep = !sim.appNeverSleep;
        Main.SetAppSleep(sim);
        OnOptionChanged();
    }

    public void OnClickedNotationOnOff()
    {
        sim.scientificNotation = !sim.scientificNotation;
        GameMath.NOTATION_STYLE = sim.scientificNotation ? GameMath.NotationStyle.SCIENTIFIC : GameMath.NotationStyle.CLASSIC;
        OnOptionChanged();
    }

    public void OnClickedSecondaryCdUiOnOff()
    {
        sim.secondaryCdUi = !sim.secondaryCdUi;
        OnOptionChanged();
    }

    public void OnClickedNotificationsOnOff()
    {
        StoreManager.areNotificationsAllowed = !StoreManager.areNotificationsAllowed;
        if (StoreManager.areNotificationsAllowed)
            StoreManager.RegisterForNotifications();
        hubOptions.panelAdvancedOptions.childTogglesParent.Active = StoreManager.areNotificationsAllowed;
        stateJustChanged = true;
        OnOptionChanged();
    }

    public void OnClickedAdvancedNotifOnOff()
    {
        stateJustChanged = true;
        OnOptionChanged();
    }

    /// <summary>Back to the shop in which a purchase could not be prepared.</summary>
    public void OnClickedPlayfabWarningOkay() => state = panelShop.isHubMode ? UiState.HUB_SHOP : UiState.SHOP;

    private void UpdateHubOptionsScreen()
    {
        hubOptions.buttonSoundOnOff.isOn = !soundManager.muteSounds;
        hubOptions.buttonMusicOnOff.isOn = !soundManager.muteMusic;
        UpdateAdvancedOptions(hubOptions.panelAdvancedOptions);
        ShowSignIn(StoreManager.IsAuthed());
        if (!stateJustChanged)
            return;
        hubOptions.textPlayfabId.Text = "ID: " + PlayfabManager.playerId;
        hubOptions.panelAdvancedOptions.compassWidget.Node.Active = sim.hasCompass;
        hubOptions.panelAdvancedOptions.OrderWidgetPositions(CountNotificationSwitches());
    }

    /// <summary>How many kinds of notices this player can choose.</summary>
    public int CountNotificationSwitches() => 2 + (sim.MineAnyUnlocked() ? 1 : 0) + (sim.hasDailies ? 1 : 0);

    private void UpdateAdvancedOptions(PanelAdvancedOptions panel)
    {
        panel.compassWidget.toggleButton.isOn = !sim.compassDisabled;
        panel.lowPowerWidget.toggleButton.isOn = sim.prefers30Fps;
        panel.appSleepWidget.toggleButton.isOn = sim.appNeverSleep;
        panel.notationWidget.toggleButton.isOn = sim.scientificNotation;
        panel.cooldownUiWidget.toggleButton.isOn = sim.secondaryCdUi;
        ShowTimeSinceSave(panel);
        bool isOn = StoreManager.areNotificationsAllowed;
        panel.notificationsWidget.toggleButton.isOn = isOn;
        panel.childTogglesParent.Active = isOn;
        if (!isOn)
            return;
        panel.childTogglesParent.Y = panel.notificationsWidget.Node.Y - 170f;
        panel.specialOffersToggle.toggleButton.isOn = StoreManager.specialOffersNotifications;
        panel.freeChestsToggle.toggleButton.isOn = StoreManager.freeChestsNotifications;
        panel.sideQuestsToggle.Node.Active = sim.hasDailies;
        panel.sideQuestsToggle.toggleButton.isOn = StoreManager.sideQuestNotifications;
        panel.minesToggle.Node.Active = sim.MineAnyUnlocked();
        panel.minesToggle.toggleButton.isOn = StoreManager.mineNotifications;
    }

    // A game that was never uploaded has no such time.
    private void ShowTimeSinceSave(PanelAdvancedOptions panel)
    {
        var since = new TimeSpan(GameMath.GetNow().Ticks - sim.lastSaveTime);
        if (shownSecondsSinceSave.Changes(sim.lastSaveTime == 0 ? -1 : (long)since.TotalSeconds))
            panel.timeSinceLastSaveAmount.Text = sim.lastSaveTime == 0 ? "–" : GameMath.GetTimeString(since);
    }

    private void ShowSignIn(bool isAuthed)
    {
        HubOptions page = hubOptions;
        page.cloudSaveIcon.Color = isAuthed ? HubOptions.storeIsAuthedColor : HubOptions.storeIsNotAuthedColor;
        page.buttonAchievements.interactable = page.buttonLeaderboards.interactable = isAuthed;
        page.buttonAchievements.raycastTarget.Picture = page.buttonLeaderboards.raycastTarget.Picture = isAuthed ? page.enabledButtonSprite : page.disabledButtonSprite;
        page.achievementsIcon.At = page.leaderboardsIcon.At = new Vector2(0f, isAuthed ? 10.2f : 0f);
        page.achievementsIcon.Color = page.leaderboardsIcon.Color = isAuthed ? HubOptions.storeIsNotAuthedColor : HubOptions.storeDisabledColor;
        page.ShowPrizes(isAuthed);
    }
}
