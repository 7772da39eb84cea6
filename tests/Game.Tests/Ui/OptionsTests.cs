namespace Tests;

public sealed class OptionsTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private HubOptions Page => screens.ui.hubOptions;
    private PanelAdvancedOptions Panel => Page.panelAdvancedOptions;

    public OptionsTests()
    {
        screens.ui.state = UiState.HUB_OPTIONS;
        screens.Pass(0.6f);
    }

    public void Dispose() => screens.Dispose();

    [Fact]
    public void TheLanguageChangesAllTexts()
    {
        screens.Tap(Page.buttonLanguage);
        screens.Step();
        Assert.Equal(LM.Get("UI_OPTIONS_SOUND"), Page.textSoundOnOff.Text);
        Assert.Equal("Türkçe", Page.buttonLanguage.text!.Text);
        Assert.Equal(LM.Get("UI_PRESTIGE_HEADER"), screens.ui.panelPrestige.textTitle.Text);
    }

    /// <summary>Switches act at once, and the rows below make room for what appears.</summary>
    [Fact]
    public void AdvancedRowsMakeRoom()
    {
        screens.Tap(Page.buttonAdvancedOptions);
        screens.Tap(Panel.lowPowerWidget.toggleButton.gameButton);
        Assert.True(screens.sim.prefers30Fps);
        float closed = Panel.appSleepWidget.Node.Y;
        Assert.Equal(Panel.notificationsWidget.Node.Y - 210f, closed);

        screens.Tap(Panel.notificationsWidget.toggleButton.gameButton);
        screens.Step();
        int kinds = screens.ui.CountNotificationSwitches();
        Assert.True(Panel.childTogglesParent.ActiveInHierarchy);
        Assert.Equal(closed - (kinds * 96f - 30f), Panel.appSleepWidget.Node.Y);
        screens.sim.hasCompass = false;
        UiManager.stateJustChanged = true;
        screens.Pass(0.1f);
        Assert.Equal(-10f, Panel.lowPowerWidget.Node.Y);

        screens.Tap(Panel.closeButton);
        Assert.False(Panel.Node.Active);
    }
}
