using System.Diagnostics;
using Engine.Host;

namespace Tests;

public sealed class LocalBackendTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("backend").FullName;
    private readonly string folder;

    public LocalBackendTests() => folder = Path.Combine(root, "cloud");

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void TwoInstallationsWithOneFolderAreOnePlayer()
    {
        var first = new LocalBackend(folder);
        var second = new LocalBackend(folder);

        BackendLogin made = Ask<BackendLogin>(first, (ok, no) => first.LoginWithCustomId("7C1E", "machine one", true, ok, no));
        Ask<bool>(first, (ok, no) => first.UpdateUserData(new() { ["save"] = "größer\nals", ["reward"] = "" }, () => ok(true), no));
        BackendLogin found = Ask<BackendLogin>(second, (ok, no) => second.LoginWithPlatformCode("7C1E", "a code", true, ok, no));
        Dictionary<string, string> data = Ask<Dictionary<string, string>>(second, (ok, no) => second.GetUserData(["save", "reward", "old_save"], ok, no));

        Assert.True(made.NewlyCreated);
        Assert.Equal(new BackendLogin(made.PlayFabId, false), found);
        Assert.Equal(new() { ["save"] = "größer\nals", ["reward"] = "" }, data);
        Assert.Empty(Ask<Dictionary<string, string>>(second, (ok, no) => second.GetTitleData(["config_v2"], ok, no)));
    }

    [Fact]
    public void LoginAndTimeWorkWhileTheDiskIsAwayButNobodySeemsToHaveNoSave()
    {
        string disk = Path.Combine(root, "disk");
        var backend = new LocalBackend(Path.Combine(disk, "cloud"));

        BackendLogin login = Ask<BackendLogin>(backend, (ok, no) => backend.LoginWithCustomId("7C1E", "machine", true, ok, no));
        DateTime time = Ask<DateTime>(backend, (ok, no) => backend.GetServerTime(ok, no));

        Assert.Matches("^[0-9A-F]{16}$", login.PlayFabId);
        Assert.InRange(time, DateTime.UtcNow.AddMinutes(-1), DateTime.UtcNow);
        Assert.Throws<IOException>(() => Ask<BackendLogin>(backend, (ok, no) => backend.LoginWithPlatformCode("7C1E", "a code", true, ok, no)));
        Assert.Throws<IOException>(() => Ask<Dictionary<string, string>>(backend, (ok, no) => backend.GetUserData(["save"], ok, no)));
        Assert.Throws<IOException>(() => Ask<bool>(backend, (ok, no) => backend.UpdateUserData(new() { ["save"] = "" }, () => ok(true), no)));
        Assert.False(Directory.Exists(disk));
    }

    [Fact]
    public void OfTwoSavesThatASynchroniserKeptTheLongerPlayedOneCounts()
    {
        var backend = new LocalBackend(folder);
        string players = Directory.CreateDirectory(Path.Combine(folder, "player")).FullName;
        string Read() => Ask<Dictionary<string, string>>(backend, (ok, no) => backend.GetUserData(["save"], ok, no))["save"];
        File.WriteAllText(Path.Combine(players, "save.txt"), "{\"playerStatLifeTime\":20.5}");
        File.WriteAllText(Path.Combine(players, "save (laptop's conflicted copy).txt"), "{\"playerStatLifeTime\":7200.0}");
        File.WriteAllText(Path.Combine(players, "save.sync-conflict-half.txt"), "{\"playerStatLifeTime\":9000.0");
        Assert.Equal("{\"playerStatLifeTime\":7200.0}", Read());

        // Half a save is still to come, and nothing may take its place.
        File.WriteAllText(Path.Combine(players, "save.txt"), "{\"playerStatLifeT");
        Assert.Equal("{\"playerStatLifeT", Read());
    }

    [Theory]
    [InlineData(48, true)]
    [InlineData(-24 * 365 * 20, false)]
    public void AClockBeforeTheGameWasMadeIsNoServerTime(int hoursAhead, bool isTime)
    {
        var backend = new LocalBackend(folder) { ClockAhead = TimeSpan.FromHours(hoursAhead) };
        DateTime? time = null;
        Record.Exception(() => time = Ask<DateTime>(backend, (ok, no) => backend.GetServerTime(ok, no)));
        Assert.Equal(isTime, time > DateTime.UtcNow.AddHours(47));
    }

    /// <summary>Other programs write to the folder as well. What never ends holds up all later requests.</summary>
    [Fact]
    public void APipeOrAHugeFileHoldsNothingUp()
    {
        var backend = new LocalBackend(folder);
        Ask<BackendLogin>(backend, (ok, no) => backend.LoginWithCustomId("7C1E", "machine", true, ok, no));
        string player = Directory.CreateDirectory(Path.Combine(folder, "player")).FullName;
        string log = Path.Combine(folder, "events.log");
        Process.Start("mkfifo", [Path.Combine(player, "save.txt"), log]).WaitForExit();
        using (FileStream huge = File.Create(Path.Combine(player, "reward.txt")))
            huge.SetLength(100_000_000);

        Ask<bool>(backend, (ok, no) => backend.WritePlayerEvent("start", [], () => ok(true), no));
        Assert.Single(File.ReadAllLines(log));
        Assert.Equal(new() { ["save"] = "" }, Ask<Dictionary<string, string>>(backend, (ok, no) => backend.GetUserData(["save"], ok, no)));
        Assert.Throws<IOException>(() => Ask<Dictionary<string, string>>(backend, (ok, no) => backend.GetUserData(["reward"], ok, no)));
    }

    [Fact]
    public void TwoMachinesThatSaveAtOnceDoNotDisturbEachOther()
    {
        LocalBackend[] machines = [new(folder), new(folder)];
        string[] games = [new('1', 300_000), new('2', 300_000)];
        Ask<BackendLogin>(machines[0], (ok, no) => machines[0].LoginWithCustomId("7C1E", "machine", true, ok, no));
        Ask<bool>(machines[0], (ok, no) => machines[0].UpdateUserData(new() { ["save"] = games[0] }, () => ok(true), no));
        var errors = new List<BackendError>();
        for (int round = 0; round < 20; round++)
        {
            for (int i = 0; i < machines.Length; i++)
                machines[i].UpdateUserData(new() { ["save"] = games[i] }, () => { }, errors.Add);
            while (machines.Any(m => m.IsBusy))
            {
                FrameTasks.Resume();
                Thread.Sleep(1);
            }

            Assert.Contains(File.ReadAllText(Path.Combine(folder, "player", "save.txt")), games);
        }

        Assert.Empty(errors);
    }

    [Fact]
    public void NoLinkInTheFolderLeadsTheGameToFilesOutside()
    {
        var backend = new LocalBackend(folder);
        Ask<BackendLogin>(backend, (ok, no) => backend.LoginWithCustomId("7C1E", "machine", true, ok, no));
        string player = Directory.CreateDirectory(Path.Combine(folder, "player")).FullName;
        string outside = Path.Combine(root, "letter");
        File.WriteAllText(outside, "Dear aunt");
        File.CreateSymbolicLink(Path.Combine(player, "save.txt.new"), outside);
        File.CreateSymbolicLink(Path.Combine(folder, "events.log"), outside);

        Ask<bool>(backend, (ok, no) => backend.UpdateUserData(new() { ["save"] = "a game" }, () => ok(true), no));
        Ask<bool>(backend, (ok, no) => backend.WritePlayerEvent("start", [], () => ok(true), no));

        Assert.Equal("Dear aunt", File.ReadAllText(outside));
        Assert.Equal("a game", File.ReadAllText(Path.Combine(player, "save.txt")));
    }

    /// <summary>Runs frames until the answer is there, which must not be in the frame of the request.</summary>
    private static T Ask<T>(LocalBackend backend, Action<Action<T>, Action<BackendError>> request)
    {
        T? answer = default;
        BackendError? error = null;
        int answers = 0;
        request(result => (answer, answers) = (result, answers + 1), e => (error, answers) = (e, answers + 1));
        Assert.Equal(0, answers);
        var watch = Stopwatch.StartNew();
        while (backend.IsBusy && watch.Elapsed.TotalSeconds < 10)
        {
            FrameTasks.Resume();
            Thread.Sleep(1);
        }

        Assert.Equal(1, answers);
        return error == null ? answer! : throw new IOException(error.Message);
    }
}
