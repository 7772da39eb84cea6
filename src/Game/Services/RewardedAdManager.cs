namespace Services;

/// <summary>Shows rewarded videos and remembers what they owe the player. Missing in headless runs.</summary>
public partial class RewardedAdManager
{
    public static RewardedAdManager? inst;

    /// <summary>Seconds until the prepared video is shown.</summary>
    public static float prepTime;

    public bool isWatchingAd;
    public bool isWatchingAdCapped;
    public bool hasBeenWatchingAdWithoutIntermission;
    public bool hasFailed;
    public bool shouldGiveReward;
    public bool shouldGiveRewardCapped;

    /// <summary>The reward of a video that the program's end cut off may still be paid.</summary>
    public bool canGiveCrashReward;

    public bool IsWatchingAnyAd() => isWatchingAd || isWatchingAdCapped;

    public void Advance() => throw new NotImplementedException();

    public void PrepareToShowRewardedVideo() => throw new NotImplementedException();

    public void PrepareToShowRewardedVideoCapped(Simulator sim) => throw new NotImplementedException();

    public bool IsRewardedVideoAvailable() => throw new NotImplementedException();

    public bool IsRewardedCappedVideoAvailable(DateTime lastCappedWatchedTime) => throw new NotImplementedException();
}
