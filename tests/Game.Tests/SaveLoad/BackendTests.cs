using Newtonsoft.Json;

namespace Tests;

public sealed class BackendTests
{
    private readonly FakeBackend backend = new();

    public BackendTests()
    {
        Outside.Backend = backend;
        StoreManager.authState = StoreManager.AuthState.COMPLETED_FAIL;
    }

    private static string Game(float lifeTime, string version = "2.2.3") =>
        JsonConvert.SerializeObject(new SaveData { gameVersion = version, playerStatLifeTime = lifeTime });

    private void LookAtCloud()
    {
        PlayfabManager.AskPlayerData((_, _, _) => { });
        FakeBackend.PassFrames();
        PlayfabManager.checkForPlayfabData = false;
    }

    [Fact]
    public void NothingIsUploadedBeforeTheCloudWasSeen()
    {
        PlayfabManager.Save(Game(10), null);
        FakeBackend.PassFrames();
        Assert.Empty(backend.requests);
        Assert.True(PlayfabManager.checkForPlayfabData);

        LookAtCloud();
        bool isConfirmed = false;
        PlayfabManager.Save(Game(10), () => isConfirmed = true);
        FakeBackend.PassFrames();
        Assert.Equal(Game(10), backend.data["save"]);
        Assert.True(isConfirmed);
    }

    [Theory]
    [InlineData(50f, "2.2.3", true)]
    [InlineData(150f, "2.2.3", false)]
    [InlineData(150f, "2.2.3", false, true)]
    [InlineData(50f, "2.3.0", false)]
    public void AnotherInstallationsGameIsReplacedOnlyWhenItIsOlder(float theirLifeTime, string version, bool isReplaced, bool isBuying = false)
    {
        LookAtCloud();
        PlayerStats.lifeTime = 100;
        string theirs = Game(theirLifeTime, version);
        backend.data["save"] = theirs;
        if (isBuying)
            PlayfabManager.PrepareForIap(_ => { });
        FakeBackend.PassFrames();
        PlayfabManager.Save(Game(100), null);
        FakeBackend.PassFrames();
        Assert.Equal(isReplaced ? Game(100) : theirs, backend.data["save"]);
        Assert.Equal(!isReplaced, PlayfabManager.checkForPlayfabData);
    }

    [Fact]
    public void AnUnreadableCloudSaveIsReplacedOnlyAfterAWhile()
    {
        backend.data["save"] = "{\"gameVersion\":\"2.2";
        LookAtCloud();
        PlayfabManager.Save(Game(100), null);
        FakeBackend.PassFrames();
        Assert.DoesNotContain("write", backend.requests);

        Engine.Host.Clock.Advance(601f);
        LookAtCloud();
        PlayfabManager.Save(Game(100), null);
        FakeBackend.PassFrames();
        Assert.Equal(Game(100), backend.data["save"]);
    }

    [Fact]
    public void AFailedRequestLogsInAgainAndIsSentOnceMore()
    {
        // A player put it there, from the saves that were set aside.
        backend.data["save"] = SaveLoadManager.EncodeString(Game(5));
        LookAtCloud();
        backend.requests.Clear();
        backend.numFailures = 1;
        var answers = new List<(bool, float?)>();
        PlayfabManager.AskPlayerData((isSuccess, save, _) => answers.Add((isSuccess, save?.playerStatLifeTime)));
        FakeBackend.PassFrames();
        Assert.Equal(["read", "login", "read"], backend.requests);

        backend.numFailures = 2;
        PlayfabManager.AskPlayerData((isSuccess, save, _) => answers.Add((isSuccess, save?.playerStatLifeTime)));
        FakeBackend.PassFrames();
        Assert.Equal([(true, 5f), (false, null)], answers);
    }

    [Fact]
    public void WhoAsksForTheTimeMeanwhileSharesTheAnswer()
    {
        var answers = new List<string>();
        PlayfabManager.GetTime((_, _) => throw new InvalidOperationException("A screen is closed."));
        PlayfabManager.GetTime((isSuccess, time) =>
        {
            answers.Add($"first {isSuccess} {time.Year}");
            PlayfabManager.GetTime((_, _) => answers.Add("asked while answering"));
        });
        FakeBackend.PassFrames();
        Assert.Equal(["first True 2026", "asked while answering"], answers);
        Assert.Equal(2, backend.requests.Count(request => request == "time"));
    }
}
