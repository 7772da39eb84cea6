using DevTools;
using Engine.Host;

namespace Tests;

public sealed class MainTests
{
    private readonly Main main = new() { uiManager = new(), renderManager = new(new Engine.Scene.Stage()), soundManager = new() };

    public MainTests()
    {
        Log.IsEnabled = false;
        Outside.Preferences = new();
        Outside.Backend = new FakeBackend();
        var player = new AutoPlayer(1);
        player.Play(300);
        main.sim = player.sim;
    }

    private void StepFrame()
    {
        Clock.Advance(0.5f);
        main.StepFrame();
    }

    private string GetSave() => SaveLoadManager.GetJsonOfCurrentState(main.sim, true, DateTime.UnixEpoch);

    [Fact]
    public void ABrokenScreenKeepsNeitherTheGameNorTheSaveFromRunning()
    {
        main.uiManager = null!;
        double runTime = main.sim.prestigeRunTimer;
        main.sim.worldRift.shouldSave = true;
        StepFrame();
        Assert.StartsWith("Error at Main.Update:", main.DEBUGerror);
        Assert.True(SaveLoadManager.HasSave());
        Assert.False(main.sim.worldRift.shouldSave);

        main.uiManager = new();
        StepFrame();
        Assert.True(main.sim.prestigeRunTimer > runTime);
    }

    [Fact]
    public void ASoftSaveWaitsFiveSeconds()
    {
        main.sim.worldStandard.shouldSoftSave = true;
        for (int i = 0; i < 10; i++)
            StepFrame();
        Assert.False(SaveLoadManager.HasSave());
        StepFrame();
        Assert.True(SaveLoadManager.HasSave());
    }

    [Fact]
    public void ACloudOutOfReachIsNotAskedInEveryFrame()
    {
        var backend = new FakeBackend { numFailures = int.MaxValue };
        Outside.Backend = backend;
        PlayfabManager.checkForPlayfabData = true;
        for (int i = 0; i < 260; i++)
        {
            StepFrame();
            FrameTasks.Resume();
        }

        // Twice in each of the checks at 0, 60 and 120 seconds.
        Assert.Equal(6, backend.requests.Count(request => request == "read"));
    }

    [Fact]
    public void ASaveThatFailsHalfWayLeavesTheRunningGameAlone()
    {
        Simulator sim = main.sim;
        string text = GetSave();
        SaveData broken = SaveLoadManager.Load(text);
        broken.worldsGold = null!;
        RewardedAdManager.inst = new RewardedAdManager { shouldGiveReward = true };
        Assert.Throws<InvalidDataException>(() => main.LoadSim(broken, true));
        Assert.True(RewardedAdManager.inst.shouldGiveReward);
        Assert.Same(sim, main.sim);
        Assert.Same(sim, TutorialManager.sim);
        Assert.Equal(TutorialManager.First.FIN, TutorialManager.first);

        SaveData damaged = SaveLoadManager.Load(text);
        damaged.collectedUnlockIds.Add(9999);
        damaged.boughtRunes.Add("no rune");
        damaged.credits = double.PositiveInfinity;
        damaged.currentGameMode = 99;
        damaged.tutStateHub = 99;
        main.LoadSim(damaged, false);
        Assert.Equal(4, main.sim.skippedEntries.Count);
        Assert.Equal(sim.worldStandard.heroes.Count, main.sim.worldStandard.heroes.Count);
        Assert.Equal(sim.GetCollectedUnlockIds(), main.sim.GetCollectedUnlockIds());
    }

    /// <summary>The popup of another machine's game thanked with 0 gold for a film that was seen in this one.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachGameKnowsWhatAFilmStillOwes(bool isOwed)
    {
        RewardedAdManager.inst = new RewardedAdManager { shouldGiveReward = isOwed };
        SaveData other = SaveLoadManager.Load(GetSave());
        RewardedAdManager.inst.shouldGiveReward = !isOwed;
        main.LoadSim(other, true);
        Assert.Equal(isOwed, RewardedAdManager.inst.shouldGiveReward);
    }

    /// <summary>Few machines have the letters of all languages.</summary>
    [Fact]
    public void ALanguageThatCannotBeWrittenHereIsKeptForWhereItCan()
    {
        foreach (Language language in LM.availableLanguages)
        {
            SaveData other = SaveLoadManager.Load(GetSave());
            other.languageSelected = SaveLoadManager.ConvertLanguage(language);
            main.LoadSim(other, true);
            Assert.True(LM.CanWrite(LM.currentLanguage));
            Assert.Equal(other.languageSelected, SaveLoadManager.Load(GetSave()).languageSelected);
        }
    }

    [Fact]
    public void TimeAwayPaysByTheHourAndOnlyAfterTwoMinutes()
    {
        Main.hasEverHadPlayfabTime = true;
        Unlock compass = Simulator.unlockCompass;
        double Earn(double seconds)
        {
            GameMath.noSeedSource = new Random(5);
            main.sim.worldStandard.offlineGold = 0;
            main.EarnOffline(TrustedTime.Get().AddSeconds(-seconds));
            return main.sim.worldStandard.offlineGold;
        }

        Assert.Equal(0, Earn(120));
        double runTime = main.sim.prestigeRunTimer;
        Earn(3600);
        double hour = Earn(3600);
        Assert.True(hour > 0);
        Assert.Equal(hour * 3, Earn(3 * 3600), hour * 1e-6);
        Assert.Equal(runTime + 5 * 3600, main.sim.prestigeRunTimer, 1.0);
        Assert.Same(compass, Simulator.unlockCompass);

        // A boss had just fallen: the copy is in the next stage already, without a prestige.
        var adventure = (ChallengeStandard)main.sim.worldStandard.activeChallenge;
        adventure.totWave = 22;
        adventure.enemies.Clear();
        Assert.True(Earn(3600) > 0);
        // A run had just begun, and its first wave was still to come.
        adventure.totWave = 0;
        adventure.enemies.Clear();
        Assert.True(Earn(3600) > 0);
        // He comes back to the lesson about the first charm, which stops the game.
        (TutorialManager.firstCharm, TutorialManager.uiManager) = (TutorialManager.FirstCharm.WARNING, main.uiManager);
        Assert.True(TutorialManager.IsPaused());
        Assert.True(Earn(3600) > 0);
    }
}
