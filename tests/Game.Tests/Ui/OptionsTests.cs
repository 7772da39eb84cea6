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

    /// <summary>Only a switch that is pressed clicks, not all that are seen for the first time.</summary>
    [Fact]
    public void SwitchesAppearInSilence()
    {
        bool Clicked() => screens.sounds.OfType<SoundEventUiSimple>().Any(sound => sound.clip == SoundArchieve.inst.uiToggleOn || sound.clip == SoundArchieve.inst.uiToggleOff);
        Panel.Node.Active = true;
        screens.Step();
        Assert.Contains(Panel.widgets, row => row.toggleButton.isOn);
        Assert.False(Clicked());
        Panel.lowPowerWidget.toggleButton.gameButton.onClick!();
        screens.Step();
        Assert.True(Clicked());
    }

    [Fact]
    public void EveryRowIsNamedAndShowsItsChoice()
    {
        foreach (OptionWidget row in Panel.widgets)
        {
            string name = row.headerText.Text;
            bool wasOn = row.toggleButton.isOn;
            Assert.True(row.toggleButton.gameButton.onClick != null, $"The switch of \"{name}\" does nothing.");
            row.toggleButton.gameButton.onClick();
            screens.Step();
            Assert.True(row.toggleButton.isOn != wasOn, $"The switch of \"{name}\" does not show what it sets.");
        }

        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            Panel.InitStrings();
            Assert.All(Panel.widgets.SelectMany(row => (string[])[row.headerText.Text, row.descriptionText.Text]), text => Assert.True(text is [not '#', ..], $"A row lacks a text in {language}: {text}"));
        }
    }
}
