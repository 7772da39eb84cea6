using Engine.Host;

namespace Ui;

// The options: most change the game at once, sound and music wait for the model's next step.
public partial class UiManager
{
    private Shown<long> shownSecondsSinceSave;

    partial void InitHubOptions()
    {
        HubOptions page = hubOptions;
        page.uiManager = this;
        page.textVersion.Text = Cheats.version;
        page.buttonSoundOnOff.gameButton.onClick = () => Order(new UiCommandSoundOnOff());
        page.buttonMusicOnOff.gameButton.onClick = () => Order(new UiCommandMusicOnOff());
        BacksWith(page.buttonBack, UiState.HUB);
        OpensWith(page.buttonCredits, UiState.HUB_CREDITS);
        page.buttonAchievements.onClick = () => Switch(Outside.GameService.ShowAchievements);
        page.buttonLeaderboards.onClick = () => Switch(Outside.GameService.ShowLeaderboard);
        page.buttonLanguage.onClick = () => Switch(ChangeLanguage);
        // Their pages do not exist yet.
        page.buttonContact.interactable = page.buttonWiki.interactable = page.buttonCommunity.interactable = false;
        page.buttonCloudSave.interactable = page.buttonDeleteSave.interactable = page.buttonSecret.interactable = false;
        InitAdvancedOptions(page.panelAdvancedOptions);
    }

    private void InitAdvancedOptions(PanelAdvancedOptions panel)
    {
        Wire(panel.compassWidget.toggleButton, () => sim.compassDisabled = !sim.compassDisabled);
        Wire(panel.lowPowerWidget.toggleButton, () =>
        {
            sim.prefers30Fps = !sim.prefers30Fps;
            Screen.TargetFrameRate = sim.prefers30Fps ? 30 : 60;
        });
        Wire(panel.appSleepWidget.toggleButton, () =>
        {
            sim.appNeverSleep = !sim.appNeverSleep;
            Main.SetAppSleep(sim);
        });
        Wire(panel.notationWidget.toggleButton, () =>
        {
            sim.scientificNotation = !sim.scientificNotation;
            GameMath.NOTATION_STYLE = sim.scientificNotation ? GameMath.NotationStyle.SCIENTIFIC : GameMath.NotationStyle.CLASSIC;
        });
        Wire(panel.cooldownUiWidget.toggleButton, () => sim.secondaryCdUi = !sim.secondaryCdUi);
        Wire(panel.notificationsWidget.toggleButton, () =>
        {
            StoreManager.areNotificationsAllowed = !StoreManager.areNotificationsAllowed;
            if (StoreManager.areNotificationsAllowed)
                StoreManager.RegisterForNotifications();
            panel.childTogglesParent.Active = StoreManager.areNotificationsAllowed;
            stateJustChanged = true;
        });
        WireNotice(panel.minesToggle, () => StoreManager.mineNotifications = !StoreManager.mineNotifications);
        WireNotice(panel.specialOffersToggle, () => StoreManager.specialOffersNotifications = !StoreManager.specialOffersNotifications);
        WireNotice(panel.freeChestsToggle, () => StoreManager.freeChestsNotifications = !StoreManager.freeChestsNotifications);
        WireNotice(panel.sideQuestsToggle, () => StoreManager.sideQuestNotifications = !StoreManager.sideQuestNotifications);
    }

    private static void Wire(ButtonOnOff button, Action change) => button.gameButton.onClick = () => Switch(change);

    private static void WireNotice(ToggleWidget widget, Action change) => Wire(widget.toggleButton, () =>
    {
        change();
        stateJustChanged = true;
    });

    private static void Switch(Action change)
    {
        change();
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
    }

    private void Order(UiCommand request)
    {
        command = request;
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
    }

    private void ChangeLanguage()
    {
        LM.SelectLanguage(LM.GetNextLanguage());
        InitStrings();
        stateJustChanged = true;
    }

    partial void UpdateHubOptionsScreen()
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
        TimeSpan since = GameMath.GetNow() - new DateTime(sim.lastSaveTime);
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
    }
}
