namespace Tests;

/// <summary>Who closes the game behind the result of a time challenge or a rift finds everything as it was.</summary>
public sealed class ChallengeReturnTests : IDisposable
{
    private static readonly TimeSpan night = TimeSpan.FromHours(8);

    private readonly Player player = new(DevTools.MiddleGame.Create(1));

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;
    private static ChallengeTime Active => (ChallengeTime)Sim.activeWorld.activeChallenge;

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(GameMode.CRUSADE)]
    [InlineData(GameMode.RIFT)]
    public void TheNextTryBeginsWithTheFirstWave(GameMode mode)
    {
        Begin(mode);
        player.Pass(5f);
        Active.timeCounter = Active.dur;
        player.Pass(1f);
        player.StayAway(night);
        Assert.Equal((mode, UiState.CHALLENGE_LOSE), (Sim.currentGameMode, Ui.state));
        player.Tap(Ui.panelChallengeLose.button);
        player.Pass(1f);
        // Whoever left now would find the end of this try before the next one.
        Assert.False(player.CanTap(Ui.dailyQuestIndicatorWidget.button));
        player.Pass(1f);

        Begin(mode);
        player.Pass(0.1f);
        Assert.Equal((Challenge.State.ACTION, 1), (Active.state, Active.GetTotWave()));
        Faults.None(player.errors);
    }

    [Theory]
    [InlineData(GameMode.CRUSADE)]
    [InlineData(GameMode.RIFT)]
    public void ADefeatIsToldOnce(GameMode mode)
    {
        Begin(mode);
        Active.timeCounter = Active.dur;
        player.Pass(2f);
        player.Tap(Ui.panelChallengeLose.button);
        // The duck is falling.
        player.Pass(1f);
        player.Show(false);
        player.Show(true);
        Assert.True(Sim.activeWorld.isRainingDuck);
        player.StayAway(night);
        Assert.NotEqual(UiState.CHALLENGE_LOSE, Ui.state);
        Assert.Equal(Challenge.State.SETUP, Sim.GetWorld(mode).activeChallenge.state);
        Faults.None(player.errors);
    }

    /// <summary>In the hub nobody told him: the prize and his heroes waited for his next try.</summary>
    [Theory]
    [InlineData(GameMode.CRUSADE)]
    [InlineData(GameMode.RIFT)]
    public void WhoeverLeavesInTheLastMomentHearsHowItEnded(GameMode mode)
    {
        Begin(mode);
        player.Pass(1f);
        player.Tap(Ui.tabBarButtons[0].gameButton);
        Active.totWave = Active.targetTotWaveNo;
        Active.enemies.Clear();
        player.Pass(3f);
        player.Tap(Ui.panelChallengeWin.button);
        player.Pass(10f);
        Assert.Equal((UiState.HUB, true), (Ui.state, Sim.GetWorld(mode).allChallenges[0] is ChallengeTime { unlock.isCollected: true }));
    }

    [Fact]
    public void TheFirstVictoryInARiftLeavesItsTime()
    {
        Begin(GameMode.RIFT);
        var rift = (ChallengeRift)Active;
        (rift.timeCounter, rift.totWave) = (123f, rift.targetTotWaveNo);
        rift.enemies.Clear();
        player.Pass(1f);
        Assert.Equal((UiState.CHALLENGE_WIN, 123.0), (Ui.state, Math.Floor(rift.finishingRecord)));

        player.StayAway(night);
        Assert.Equal(rift.finishingRecord, ((ChallengeRift)Active).finishingRecord, 0.001);
    }

    /// <summary>Nobody has told him yet when the program closes once more.</summary>
    [Fact]
    public void TheAdventureTellsAllStagesThatWereReachedMeanwhile()
    {
        Begin(GameMode.CRUSADE);
        player.Pass(1f);
        player.StayAway(night);
        int waves = Sim.worldStandard.offlineWaveProgression;
        Assert.NotEqual(0, waves);
        player.StayAway(TimeSpan.FromSeconds(10));
        Sim.TrySwitchGameMode(GameMode.STANDARD);
        player.Pass(1f);
        Assert.Equal((waves, UiState.OFFLINE_EARNINGS), (Sim.worldStandard.offlineWaveProgression, Ui.state));
        Assert.Contains($">{ChallengeStandard.GetStageNo(waves)}<", Ui.panelOfflineEarnings.textStage.Text);
    }

    /// <summary>The lesson that shows it begins anew, in the very first frame.</summary>
    [Fact]
    public void TheFirstGateStillOpensAfterARestart()
    {
        Sim.worldStandard.ResetPrestige();
        TutorialManager.riftsUnlock = TutorialManager.RiftsUnlock.BEFORE_BEGIN;
        player.StayAway(night);
        Assert.Equal((UiState.HUB, true), (Ui.state, Ui.panelHub.buttonGameModeRift.forceLockState));
        Faults.None(player.errors);
    }

    private static void Begin(GameMode mode)
    {
        World world = Sim.GetWorld(mode);
        TotemDataBase? ring = mode == GameMode.CRUSADE ? Sim.allTotems.Find(ring => Sim.worldStandard.totem!.GetId() != ring.id) : null;
        IEnumerable<HeroDataBase> idle = Sim.allHeroes.Where(hero => !Sim.worldStandard.heroes.Exists(fielded => fielded.GetId() == hero.id));
        Sim.TrySetupChallenge(mode, ring, [.. idle.Take(world.activeChallenge.numHeroesMin)]);
        Sim.TrySwitchGameMode(mode);
        Ui.state = UiState.NONE;
    }
}
