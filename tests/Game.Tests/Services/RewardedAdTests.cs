using Engine.Host;

namespace Tests;

public sealed class RewardedAdTests
{
    private static readonly DateTime now = new(2026, 12, 26, 12, 0, 0, DateTimeKind.Utc);

    private readonly TestBridge bridge = new();
    private readonly RewardedAdManager ads;

    public RewardedAdTests()
    {
        ads = new RewardedAdManager { adBridge = bridge };
        TrustedTime.Init(now);
    }

    [Theory]
    [InlineData(1199, 0, 0)]
    [InlineData(2400, 2, 1)]
    [InlineData(3599, 2, 1)]
    [InlineData(3600, 3, 2)]
    [InlineData(36000, 3, 2)]
    [InlineData(-5000, -5, -6)]
    public void FreeVideosGrowBackOneByOne(int secondsSinceLast, int banked, int afterOne)
    {
        var sim = new Simulator { lastCappedWatchedTime = now.AddSeconds(-secondsSinceLast) };
        Assert.Equal(banked, ads.GetNumCappedVideo(sim.lastCappedWatchedTime));
        Assert.Equal(banked > 0, ads.IsRewardedCappedVideoAvailable(sim.lastCappedWatchedTime));
        if (banked <= 0)
            return;
        ads.PrepareToShowRewardedVideoCapped(sim);
        Assert.Equal(afterOne, ads.GetNumCappedVideo(sim.lastCappedWatchedTime));
    }

    [Fact]
    public void AVideoStartsASecondAfterItWasAskedForAndAnErrorTakesItsRewardBack()
    {
        ads.PrepareToShowRewardedVideo();
        int[] shows = new int[3];
        for (int i = 0; i < shows.Length; i++)
        {
            Clock.Advance(0.4f);
            ads.Advance();
            shows[i] = bridge.shows;
        }

        Assert.Equal([0, 0, 1], shows);
        ads.OnRewardVideoValidated();
        Assert.Equal((true, false), (ads.shouldGiveReward, ads.shouldGiveRewardCapped));
        ads.OnAdError("torn film");
        Assert.Equal((false, true, true), (ads.shouldGiveReward, ads.hasFailed, ads.IsWatchingAnyAd()));
        Clock.Advance(0.2f);
        FrameTasks.Resume();
        Assert.False(ads.IsWatchingAnyAd());
    }
}
