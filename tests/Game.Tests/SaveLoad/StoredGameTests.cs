using System.Diagnostics;
using System.Globalization;
using DevTools;
using Engine.Host;
using Engine.Storage;

namespace Tests;

public sealed class StoredGameTests : IDisposable
{
    private readonly ProcessState before = ProcessState.Take();
    private readonly string root = Directory.CreateTempSubdirectory("stored-game").FullName;

    public StoredGameTests() => Log.IsEnabled = false;

    public void Dispose()
    {
        before.PutBack();
        Directory.Delete(root, recursive: true);
    }

    [Theory]
    [InlineData("")]
    [InlineData("not a save")]
    [InlineData("{\"numPrestiges\":4}")]
    [InlineData("eyJudW1QcmVzdGlnZXMiOjR9")]
    [InlineData("cut")]
    public void ADamagedSaveStartsTheLastGoodOneAndIsKept(string damaged)
    {
        var main = new Main { uiManager = new(), soundManager = new() };
        Outside.Preferences = Preferences.Open(root);
        main.LoadStoredGame();
        main.sim.credits.Increment(1234);
        main.TrySave();
        Outside.Preferences.Flush();
        string good = Outside.Preferences.GetString(SaveLoadManager.SAVE_DATA_STRING);
        string stored = damaged == "cut" ? good[..(good.Length / 8 * 4)] : damaged;
        Outside.Preferences.SetString(SaveLoadManager.SAVE_DATA_STRING, stored);
        Outside.Preferences.Dispose();

        before.PutBack();
        Log.IsEnabled = false;
        Outside.Preferences = Preferences.Open(root);
        main = new Main { uiManager = new(), soundManager = new() };
        main.LoadStoredGame();
        Assert.Equal(1234, main.sim.credits.GetAmount());
        Assert.Equal(stored, File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(root, "set-aside")))));
        Assert.NotNull(SaveLoadManager.setAsideFile);
        Outside.Preferences.Dispose();
    }

    [Fact]
    public void ADamagedSaveIsNotLostWhereNoCopyCanBeMade()
    {
        Outside.Preferences = Preferences.Open(root);
        Outside.Preferences.SetString(SaveLoadManager.SAVE_DATA_STRING, "not a save");
        File.WriteAllText(SaveLoadManager.SetAsideFolder!, "");
        var main = new Main { uiManager = new(), soundManager = new() };
        main.LoadStoredGame();
        main.TrySave();
        Outside.Preferences.Dispose();
        Assert.Contains("not a save", File.ReadAllText(Path.Combine(root, "preferences")));
        Assert.NotNull(SaveLoadManager.setAsideFile);
    }

    [Fact]
    public void ADamagedStoreGoesOnWithItsOlderCopyAndTellsThePlayer()
    {
        using (var store = Preferences.Open(root))
            store.SetString("save", "old");
        using (var store = Preferences.Open(root))
            store.SetString("save", "new");
        File.AppendAllText(Path.Combine(root, "preferences"), "x");
        Outside.Preferences = Preferences.Open(root);
        new Main { uiManager = new(), soundManager = new() }.LoadStoredGame();
        Assert.Equal("old", Outside.Preferences.GetString("save"));
        Outside.Preferences.Dispose();

        // Who closes the game before he was told hears of it the next time.
        Outside.Preferences = Preferences.Open(root);
        Assert.True(File.Exists(SaveLoadManager.setAsideFile));
        Outside.Preferences.Dispose();
    }

    [Fact]
    public void ANumberThatNoGameCanHaveCostsOnlyItself()
    {
        var main = new Main { uiManager = new(), soundManager = new() };
        SaveData save = SaveLoadManager.Load(SaveLoadManager.GetJsonOfCurrentState(LongGame.Create(1), true, DateTime.UnixEpoch));
        string hero = save.heroHealthRatios.Keys.First();
        string world = save.worldsGold.Keys.First();
        (save.credits, save.scraps, save.worldsGold[world]) = (-5, double.NaN, double.PositiveInfinity);
        (save.heroHealthRatios[hero], save.heroCostMultipliers![hero], save.heroTillReviveTimes[hero]) = (99, -1, float.NaN);
        (save.prestigeRunTime, save.playerStatLifeTime, save.heroSkillCooldowns[hero][0]) = (1e300, float.NaN, float.PositiveInfinity);
        WorldMerchantUseState items = save.worldMerchantUseStates[world];
        (items.timeWarpSpeed, items.timeWarpTimeLeft, items.goldBoostFactorAdd, items.goldBoostTimeLeft) = (1e6f, 30f, -2, float.PositiveInfinity);
        (save.lastPrestigeRun, save.riftRecords![1]) = (new() { playTime = 1e300 }, 1e300);
        (save.mineToken!.level, save.mineScrap!.level) = (-1, int.MaxValue);
        save.trinkets![0].progress = double.NaN;

        // These mean something.
        save.worldsChallengeTimePassed[world] = -30f;
        save.riftRecords[0] = double.PositiveInfinity;
        save.mythstones = -0.3;
        (save.notifs, save.seedCharmdraft) = (int.MinValue, -7);

        double tokens = save.tokens;
        main.LoadSim(save, false);
        Assert.Equal(16, main.sim.skippedEntries.Count);
        Assert.Equal((0, tokens, 0), (main.sim.credits.GetAmount(), main.sim.tokens.GetAmount(), main.localSaveDataLifetime));
        Assert.Equal(-0.3, main.sim.mythstones.GetAmount());
        Assert.Equal(main.sim.mineScrap.GetGoldFactor(), main.sim.mineScrap.GetGoldFactorNext());
        World running = main.sim.allWorlds.First(w => w.GetId() == world);
        Assert.Equal((1f, 0f, 0, 0.0), (running.GetTimeSpeedFactor(), running.goldBoostTimeLeft, main.sim.mineToken.level, main.sim.allTrinkets[0].req.progress));
        Hero restored = main.sim.allWorlds.SelectMany(w => w.heroes).First(h => h.GetDistinctId() == hero);
        Assert.Equal((1.0, 1.0, 0f), (restored.healthRatio, restored.costMultiplier, restored.GetTillReviveTime()));
    }

    [Fact]
    public void TheLongerPlayedGameIsAdoptedOnBothSides()
    {
        string cloud = Path.Combine(root, "cloud");
        using var desk = new Installation(before, Path.Combine(root, "desk"), cloud);
        desk.main.sim.credits.Increment(1000);
        desk.Resume(300f);

        using var laptop = new Installation(before, Path.Combine(root, "laptop"), cloud);
        laptop.Resume(60f);
        Assert.Equal(1000, laptop.main.sim.credits.GetAmount());
        Assert.InRange(laptop.LifeTime, 300f, 400f);

        // The desk's game stayed open and ran on by itself, which must not outdo what somebody plays.
        laptop.main.sim.credits.Increment(500);
        for (int i = 0; i < 3; i++)
        {
            laptop.Play(100f);
            desk.RunAlone(110f);
        }

        Assert.Equal(1500, desk.main.sim.credits.GetAmount());

        // The laptop slept while the desk went on.
        desk.main.sim.credits.Increment(7);
        desk.Play(900f);
        laptop.Resume(1f);
        Assert.Equal(1507, laptop.main.sim.credits.GetAmount());
        Assert.Null(laptop.ReplacedFile);

        // A slow folder: the laptop saves its shorter game before it has heard of the longer one.
        desk.main.sim.credits.Increment(3);
        desk.Play(900f);
        laptop.SaveWhileAsking();
        Assert.Equal(1510, laptop.CloudSave!.credits);

        // A prestige out of the desk's reach, which played on for longer.
        laptop.main.sim.numPrestiges = 1;
        desk.Play(900f);
        laptop.Resume(1f);
        Assert.Equal(0, laptop.main.sim.numPrestiges);
        Assert.True(File.Exists(laptop.ReplacedFile));
    }

    /// <summary>Each machine had a game of its own before they shared one folder.</summary>
    [Theory]
    [InlineData(300f, 60f)]
    [InlineData(60f, 300f)]
    public void WhoeverLosesHisGameToAnotherMachinesIsToldOnce(float deskPlays, float laptopPlays)
    {
        string cloud = Path.Combine(root, "cloud"), home = Path.Combine(root, "laptop");
        using var desk = new Installation(before, Path.Combine(root, "desk"), cloud);
        desk.Resume(deskPlays);
        PlayOnLaptop(Path.Combine(root, "own-cloud"), laptopPlays);
        string? toldLaptop = PlayOnLaptop(cloud, 1f);
        desk.Resume(1f);
        Assert.Equal((deskPlays > laptopPlays, deskPlays < laptopPlays), (File.Exists(toldLaptop), File.Exists(desk.ReplacedFile)));

        // The desk stays the longer one, and once the folder is out of the laptop's reach.
        desk.Play(900f);
        PlayOnLaptop(Path.Combine(root, "away", "cloud"), 1f);
        Assert.Equal(toldLaptop, PlayOnLaptop(cloud, 1f));

        // Nobody has played on the third one yet.
        using var tablet = new Installation(before, Path.Combine(root, "tablet"), cloud);
        tablet.Resume(1f);
        Assert.Null(tablet.ReplacedFile);

        string? PlayOnLaptop(string folder, float seconds)
        {
            using var laptop = new Installation(before, home, folder);
            laptop.Resume(seconds);
            return laptop.ReplacedFile;
        }
    }

    [Fact]
    public void ALongerGameStaysInTheCloudUntilThisOneIsKept()
    {
        string cloud = Path.Combine(root, "cloud");
        using var desk = new Installation(before, Path.Combine(root, "desk"), cloud);
        desk.main.sim.credits.Increment(1000);
        desk.Resume(300f);

        // A file where the folder belongs.
        string aside = Path.Combine(Directory.CreateDirectory(Path.Combine(root, "laptop")).FullName, "set-aside");
        File.WriteAllText(aside, "");
        using var laptop = new Installation(before, Path.Combine(root, "laptop"), cloud);
        laptop.Resume(60f);
        laptop.Play(10f);
        Assert.Equal(0, laptop.main.sim.credits.GetAmount());

        File.Delete(aside);
        laptop.Play(10f);
        Assert.Equal(1000, laptop.main.sim.credits.GetAmount());
    }

    [Fact]
    public void AKilledGameGoesOnFromTheLastSafeSave()
    {
        var random = new Random(1);
        double safe = 0;
        for (int i = 0; i < 12; i++)
        {
            (double loaded, double lastSafe) = KillGame(random.Next(0, 400));
            Assert.True(loaded >= safe, $"The game went on from {loaded} s; {safe} s were safe.");
            safe = lastSafe;
        }

        Assert.True(safe >= 12);
        Assert.False(Directory.Exists(Path.Combine(root, "set-aside")));
        Outside.Preferences = Preferences.Open(root);
        SaveData save = SaveLoadManager.GetStoredSaves().First().Data!;
        Assert.Equal(save.playerStatLifeTime, save.credits);
        Outside.Preferences.Dispose();
    }

    private (double Loaded, double Safe) KillGame(int milliseconds)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(PlayingProcess).Assembly.Location, "play", root]) { RedirectStandardOutput = true };
        using Process process = Process.Start(start)!;
        string first = process.StandardOutput.ReadLine()!;
        string second = process.StandardOutput.ReadLine()!;
        Thread.Sleep(milliseconds);
        process.Kill();
        // The kill may have cut the last line short.
        string rest = process.StandardOutput.ReadToEnd();
        string[] lines = rest[..(rest.LastIndexOf('\n') + 1)].Split('\n', StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();
        string last = lines.Length > 0 ? lines[^1] : second;
        return (double.Parse(first, CultureInfo.InvariantCulture), double.Parse(last, CultureInfo.InvariantCulture));
    }
}
