namespace Tests;

/// <summary>Lessons that come long after the first hours. Their curtain takes every tap, so what they point at must answer.</summary>
public sealed class LessonTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();

    private UiManager Ui => screens.ui;

    public void Dispose() => screens.Dispose();

    [Fact]
    public void AFullDustBarIsCollectedThroughTheCurtain()
    {
        screens.sim.hasRiftQuest = true;
        screens.sim.riftQuestDustCollected = screens.sim.GetRiftQuestDustRequired();
        TutorialManager.aeonDust = TutorialManager.AeonDust.BEFORE_BEGIN;
        Ui.state = UiState.HUB;
        screens.Pass(1f);
        Assert.Equal(TutorialManager.AeonDust.COLLECT, TutorialManager.aeonDust);
        screens.Tap(Ui.panelHub.buttonOptions);
        Assert.Equal(UiState.HUB, Ui.state);
        screens.Tap(Ui.panelHub.buttonCollectRiftReward);
        screens.Pass(3f);
        Assert.Equal(TutorialManager.AeonDust.FIN, TutorialManager.aeonDust);
        screens.Tap(Ui.panelHub.buttonOptions);
        Assert.Equal(UiState.HUB_OPTIONS, Ui.state);
    }

    [Fact]
    public void TheFirstRiftCanBeSetUp()
    {
        screens.sim.GetWorld(GameMode.RIFT).activeChallenge.state = Challenge.State.SETUP;
        TutorialManager.riftEffects = TutorialManager.RiftEffects.BEFORE_BEGIN;
        Ui.state = UiState.HUB;
        Ui.OnClickedGameMode(GameMode.RIFT);
        screens.Pass(1f);
        Assert.Equal(UiState.HUB_MODE_SETUP, Ui.state);
        Assert.True(Ui.panelHubModeSetup.buttonRiftInfo.interactable || !TutorialManager.IsThereTutorialCurrently());
    }
}
