/*
 * Tests everything the library downloads against a LocalServer: configuration, adverts,
 * redirections, the world clock and house adverts. A test registers its answers first, then places
 * a manager or starts a task, and lets frames pass until the result shows. The checks cover both
 * the values taken over and the fallbacks when an answer is missing, oversized, malformed or at an
 * address that is refused. Guest supplies the server, the stage and the clean-up.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Publisher.Tests;

/// <summary>Every service may answer, stay silent, talk nonsense or talk too much.</summary>
public sealed class FetchTests : Guest
{
    /// <summary>
    /// Built-in text sets 45 and the server's 30, so the frame rate tells which one was used. The
    /// event reports success in all four cases, even when the built-in text had to step in.
    /// </summary>
    [Theory]
    [InlineData("answer", "{\"TargetFrameRate\":30,\"urlConfigAds\":null,\"urlSocial\":null}", true, 30)]
    [InlineData("silence", null, true, 45)]
    [InlineData("too much", "long", true, 45)]
    [InlineData("elsewhere", "", true, 45)]
    public void TheConfigurationComesFromTheServerOrIsTheBuiltInOne(string kind, string? body, bool isFetched, int frameRate)
    {
        // Has to come before the request, or the test would wait out the normal patience.
        if (body == null)
            ExpectSilence();
        // One character more than the limit, so the smallest excess is tested.
        string address = server.On("config", body == "long" ? new string(' ', Web.MOST_TEXT + 1) : body);
        _ = (SocialManager.Instance, AdsManager.Instance);
        (QyxConfigData Config, bool IsFetched)? told = null;
        void Listen(QyxConfigData config, bool success) => told = (config, success);
        // Listens before the manager is placed, so that its answer cannot be missed.
        QyxCoreManager.OnDownloadQyxConfigCompleted += Listen;
        Place(new QyxCoreManager { urlConfig = kind == "elsewhere" ? "http://198.51.100.1/config" : address, textConfigDefault = "{\"TargetFrameRate\":45}" });
        PassUntil(() => told != null);
        // The event is static and would otherwise keep calling this test's handler in later ones.
        QyxCoreManager.OnDownloadQyxConfigCompleted -= Listen;
        Assert.Equal((isFetched, frameRate), (told!.Value.IsFetched, told.Value.Config.TargetFrameRate));
        Assert.Equal(frameRate, Screen.TargetFrameRate);
        Assert.Equal(Screen.NEVER_SLEEP, Screen.SleepTimeout);
    }

    /// <summary>
    /// Only the relative target, which resolves to the test server itself, may be followed. Another
    /// port on this machine, plain http elsewhere, a file, an unreadable address and a page that
    /// leads back to itself must all fail.
    /// </summary>
    [Theory]
    [InlineData("answer", true)]
    [InlineData("https://127.0.0.1:1/", false)]
    [InlineData("http://198.51.100.1/", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("//[", false)]
    [InlineData("moved", false)]
    public async Task ARedirectionIsHeldToTheRuleForAddresses(string target, bool isGood)
    {
        server.On("answer", "good");
        Assert.Equal(isGood, (await Web.Get(server.Lead("moved", target))).IsGood);
        // Asks the same address again through the adverts' own check, which must reach the same
        // verdict as Web.Get.
        Assert.Equal(isGood, AdsManager.WebFileExists(server.Address + "moved"));
    }

    /// <summary>Otherwise whoever writes the configuration reaches everything that listens on the player's machine.</summary>
    [Fact]
    public void ADownloadedTextCannotNameThisMachine()
    {
        // Shares the host with the first server but has another port, and only the first is
        // entered in Guest's house-ads setting.
        using var other = new LocalServer();
        // Can be filled from another thread while the wait below is reading it.
        var log = new ConcurrentQueue<string>();
        void Listen(string text, string trace, LogKind kind) => log.Enqueue(text);
        Log.IsEnabled = true;
        Log.Written += Listen;
        _ = AdsManager.Instance;
        Place(new QyxCoreManager { urlConfig = server.On("config", "{\"IsDebug\":true,\"urlConfigAds\":\"" + other.On("ads", "{}") + "?user=me\"}") });
        // Waits for the log line about the address, as a request that is never made gives no other
        // sign. The colon directly after "ads" means that the query "?user=me" was left out of the
        // log.
        PassUntil(() => log.Any(text => text.Contains(other.Address + "ads: ")));
        Log.Written -= Listen;
        Assert.Empty(other.Requests);
    }

    [Fact]
    public void AdvertsAreFetchedOncePerVersionAndNonsenseChangesNothing()
    {
        AdsManager ads = AdsManager.Instance;
        // The 99 differs from the default of 15, so it proves that this answer was taken over.
        string config = "{\"urlConfigAds\":\"" + server.On("ads", "{\"timeIntervalInterstitial\":99,\"rewardAdOrder\":[1],\"vungleConfig\":{\"enableAd\":true,\"androidApps\":[{\"appId\":\"a\"}]}}") + "\",\"versionAds\":3}";
        Place(new QyxCoreManager { urlConfig = server.On("config", config) });
        PassUntil(() => ads.adConfigData!.timeIntervalInterstitial == 99);
        Assert.Equal([ERewardedAdNetwork.AdColony], ads.adConfigData!.rewardAdOrder);
        Assert.True(ads.IsEnableVungle());
        // The only app in the answer carries nothing but an appId, and it does not make it into
        // the list.
        Assert.Empty(ads.adConfigData.vungleConfig!.androidApps);

        // The next start finds the same version.
        QyxCoreManager.Instance!.Node.Destroy();
        // Wipes the values in memory, so the 99 can return only from what was stored; the single
        // request confirms it.
        ads.adConfigData = new AdConfigData();
        Place(new QyxCoreManager { urlConfig = server.Address + "config" });
        PassUntil(() => ads.adConfigData.timeIntervalInterstitial == 99);
        Assert.Single(server.Requests, "ads");

        QyxCoreManager.Instance!.Node.Destroy();
        server.On("ads", "nonsense");
        // A higher version makes the manager ask again, and this time it gets nonsense.
        Place(new QyxCoreManager { urlConfig = server.On("config", config.Replace("\"versionAds\":3", "\"versionAds\":4")) });
        // The server notes a path before it answers, so two more frames pass to let the reply be
        // handled.
        PassUntil(() => server.Requests.Count(path => path == "ads") == 2);
        Pass();
        Pass();
        Assert.Equal(99, ads.adConfigData.timeIntervalInterstitial);
        // Still 3, since version 4 brought nothing usable.
        Assert.Equal(3, SecretPreferences.GetInt("VERSION_ADS_CONFIG"));
    }

    /// <summary>
    /// The offset of -05:00 is not applied: 23:59 in the answer stays 23:59. Each bad answer ends
    /// with three retries, an error flag and a message.
    /// </summary>
    [Theory]
    [InlineData("{\"currentDateTime\":\"2026-01-05T23:59-05:00\"}", 0)]
    [InlineData("nonsense", 3)]
    [InlineData("{\"currentDateTime\":null}", 3)]
    [InlineData(null, 3)]
    public void TheWorldClockTellsItsOwnZonesTimeOrWhyNot(string? answer, int retries)
    {
        if (answer == null)
            ExpectSilence();
        var clock = new WorldClockReader { worldClockUrl = server.On("clock", answer) };
        FrameTask task = FrameTasks.Run(clock.InitializeDate());
        PassUntil(() => task.IsDone);
        Assert.Equal((retries == 0, retries > 0, retries), (clock.isInitialized, clock.isErrorConnect, clock.connectrionRetries));
        // The clock may have run on by some seconds, so these are taken off before comparing:
        // 23:59:07 counts as 23:59:00.
        if (retries == 0)
            Assert.Equal(new DateTime(2026, 1, 5, 23, 59, 0), clock.now.AddSeconds(-clock.now.Second));
        else
            Assert.NotEmpty(clock.errorMessage!);
    }

    [Fact]
    public void HouseAdvertsShowOnlyProductsWithAnIcon()
    {
        AdsManager ads = AdsManager.Instance;
        ads.urlWebViewConfig = server.On("house", "{\"active_ads\":true,\"linkRequestAndroid\":\"" + server.Address + "list/\"}");
        server.On("icon", MakePng(8, 8));
        server.On("huge", MakePng(4000, 1));
        // One good row among five bad ones: an icon that gets a 404, one 4000 pixels wide, one
        // that is JSON, one with an unusable host, and a null in place of a row.
        server.On("list", $$"""
            [{"offname":"Good","image":"{{server.Address}}icon","link":"file:///etc/passwd"},
             {"offname":"Gone","image":"{{server.Address}}gone"},
             {"offname":"Huge","image":"{{server.Address}}huge"},
             {"offname":"Text","image":"{{server.Address}}list","link_preview":null},
             {"offname":"Odd","image":"https://\u00ad/"},
             null]
            """);
        ads.LoadWebViewScroll();
        PassUntil(() => ads.isLoadWebViewCompleted);
        Assert.Equal("Good", Assert.Single(ads.webViewRowDatas, app => app.IsCorrectData()).offname);

        // A downloaded link opens as a web page or not at all.
        var opened = new List<Uri>();
        Func<Uri, bool> system = Library.OpenLink;
        // Records links instead of opening them on the machine that runs the tests. Guest does not
        // restore this delegate, so the test puts it back itself.
        Library.OpenLink = link => { opened.Add(link); return true; };
        // This is the good row's link, a file address, and it must not reach the recorder.
        ZelkMobileUtils.OpenURL(ads.webViewRowDatas[0].link);
        ZelkMobileUtils.OpenURL("https://example.com/game");
        Library.OpenLink = system;
        Assert.Equal("https://example.com/game", Assert.Single(opened).AbsoluteUri);
    }

    /// <summary>
    /// Nothing is drawn, as only the format and the size matter here.
    /// </summary>
    private static byte[] MakePng(int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
