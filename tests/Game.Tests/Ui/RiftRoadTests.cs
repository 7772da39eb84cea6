namespace Tests;

/// <summary>The road through the first rifts to those behind the seal, by tapping what is on the screen.</summary>
public sealed class RiftRoadTests : IDisposable
{
    private const int HUB = 0, MODE = 1;

    private readonly Player player = new(DevTools.MiddleGame.Create(1));
    private readonly Beginner beginner;

    public RiftRoadTests() => beginner = new Beginner(player);

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;
    private static PanelHubModeSetup Setup => Ui.panelHubModeSetup;
    private static PanelRiftSelect List => Ui.panelRiftSelect;
    private static World Rifts => Sim.GetWorld(GameMode.RIFT);
    private static ChallengeRift Active => (ChallengeRift)Rifts.activeChallenge;

    public void Dispose() => player.Dispose();

    [Fact]
    public void TheSecondGroupIsDiscoveredAfterEveryRiftOfTheFirst()
    {
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.BEFORE_BEGIN;
        TutorialManager.riftEffects = TutorialManager.RiftEffects.BEFORE_BEGIN;
        TutorialManager.aeonDust = TutorialManager.AeonDust.BEFORE_BEGIN;
        TutorialManager.repeatRifts = TutorialManager.RepeatRifts.BEFORE_BEGIN;
        Tap(Ui.tabBarButtons[HUB].gameButton);

        OpenSetup();
        // Nobody has told yet that there are others.
        Assert.False(Setup.buttonSelectRift.interactable);
        Begin();
        Tap(Ui.tabBarButtons[MODE].gameButton);
        Tap(Ui.panelMode.buttonAbandonChallenge);
        Tap(Ui.panelGeneralPopup.buttonYes);
        Tap(Ui.panelChallengeLose.button);
        Begin();
        Active.timeCounter = Active.dur - 1f;
        Tap(Ui.panelChallengeLose.button);
        Assert.Equal(0, Rifts.GetActiveChallengeIndex());

        int rifts = Sim.GetDiscoveredRiftCount();
        for (int i = 0; i < rifts; i++)
        {
            OpenSetup();
            Assert.Equal((i, false), (Rifts.GetActiveChallengeIndex(), Sim.IsNextRiftsDiscoverable()));
            Win();
        }
        OpenSetup();
        Tap(Setup.randomTeam);
        Tap(Setup.buttonSelectRift);
        Tap(List.buttonSelect);
        // Whoever stays with his rift keeps his team.
        Assert.True(Setup.CanSetupBeCompleted());
        Sim.riftQuestDustCollected = Sim.GetRiftQuestDustRequired() - 0.3;
        Tap(Setup.buttonSelectRift);
        // It reads as full only when the hub pays for it.
        Assert.Equal("99 / 100", List.riftScoreProgresBar.sliderText.Text);
        Tap(List.buttonDiscover);
        // A double tap only opens the page.
        player.Tap(List.buttonDiscover);
        Tap(List.buttonClose);
        Assert.Equal((UiState.RIFT_SELECT_POPUP, 0), (Ui.state, Sim.riftDiscoveryIndex));
        Tap(List.buttonDiscover);
        Tap(List.buttonDiscover);
        player.Pass(5f);
        Assert.Equal((rifts, 1), (List.selectedRiftIndex, Sim.riftDiscoveryIndex));
        Tap(List.buttonClose);
        Assert.Equal((rifts + 1).ToString(), Setup.selectedRiftNo.Text);
        Assert.Equal(Active.numHeroesMin, Setup.heroDatabases.Length);
        Win();
        Faults.None(player.errors);
    }

    private void OpenSetup()
    {
        if (Ui.state != UiState.HUB_MODE_SETUP)
            Tap(Ui.panelHub.buttonGameModeRift.gameButton);
    }

    private void Begin()
    {
        OpenSetup();
        Tap(Setup.randomTeam);
        Tap(Setup.buttonStart);
        beginner.PlayUntil(() => Sim.currentGameMode == GameMode.RIFT && Ui.state == UiState.NONE, 20f);
    }

    private void Win()
    {
        Begin();
        // The heroes only finish what is left.
        Active.totWave = Active.targetTotWaveNo;
        Active.enemies.Clear();
        Tap(Ui.panelChallengeWin.button);
    }

    // Whoever speaks is listened to first.
    private void Tap(GameButton button)
    {
        const float PATIENCE = 60f;
        player.Pass(0.6f);
        for (float time = 0f; !player.CanTap(button); time += 0.2f)
        {
            if (time > PATIENCE)
                player.Fail($"{button.Node.Name} of {button.Node.Parent} cannot be tapped in {Ui.state}.");
            // A lesson may have led to another page.
            GameButton? wayBack = Ui.state switch
            {
                UiState.HUB => Ui.panelHub.buttonCollectRiftReward,
                UiState.RIFT_EFFECTS_INFO => Ui.panelRiftEffectInfo.buttonOkay,
                UiState.RIFT_SELECT_POPUP => List.buttonClose,
                _ => null,
            };
            if (!beginner.FollowLesson() && wayBack != null && player.CanTap(wayBack))
                player.Tap(wayBack);
            player.Pass(0.2f);
        }
        // Scrolls do not hear a tap at once.
        player.Pass(1f);
        player.Tap(button);
    }
}
