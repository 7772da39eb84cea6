using System.Collections;
using Engine.Host;

namespace Services;

/// <summary>
/// Shows rewarded videos and remembers what they owe the player. While one is asked for or shown the frame loop stands
/// still, but not this manager. Missing in runs without a window.
/// </summary>
public partial class RewardedAdManager
{
    public const int CAPPED_VIDEO_MAX_STACK = 3;

    /// <summary>Seconds until the next free video.</summary>
    public const int CAPPED_VIDEO_PERIOD = 1200;

    public const string ad_view = "ad_view";
    public const string ad_clicked = "ad_clicked";
    public const string ad_completed = "ad_completed";

    private const float TIME_BEFORE_VIDEO = 1f;
    private const float TIME_BETWEEN_LOADS = 60f;
    private const float TIME_AFTER_VIDEO = 0.1f;

    public static RewardedAdManager? inst;

    /// <summary>Seconds until the video that was asked for is shown.</summary>
    public static float prepTime;

    public bool isWatchingAd;
    public bool isWatchingAdCapped;
    public bool wasTheVideoCapped;
    public bool hasBeenWatchingAdWithoutIntermission;
    public bool hasFailed;
    public bool shouldGiveReward;
    public bool shouldGiveRewardCapped;

    /// <summary>The reward of a video that the program's end cut off may still be paid.</summary>
    public bool canGiveCrashReward;

    public float lastAddLoadTime;
    public IAdBridge adBridge;

    public void StartUp()
    {
        inst = this;
        isWatchingAd = isWatchingAdCapped = shouldGiveReward = shouldGiveRewardCapped = false;
        adBridge = new TapDaqManager { rewardedAdManager = this };
        adBridge.Init();
        adBridge.EnableCallbacks();
        FrameTasks.Run(KeepVideoLoaded());
    }

    public bool IsWatchingAnyAd() => isWatchingAd || isWatchingAdCapped;

    /// <summary>Counts down to the video that was asked for.</summary>
    public void Advance()
    {
        if (prepTime <= 0f)
            return;
        prepTime -= Clock.Delta;
        if (prepTime <= 0f)
            adBridge.ShowAd();
    }

    public void PrepareToShowRewardedVideo()
    {
        isWatchingAd = true;
        Prepare(isCapped: false);
    }

    /// <summary>Also uses up one of the free videos. Without the time there are none.</summary>
    public void PrepareToShowRewardedVideoCapped(Simulator sim)
    {
        if (!TrustedTime.IsReady())
            return;
        isWatchingAdCapped = true;
        Prepare(isCapped: true);
        sim.lastCappedWatchedTime = GetNumCappedVideo(sim.lastCappedWatchedTime) == CAPPED_VIDEO_MAX_STACK
            ? TrustedTime.Get().AddSeconds(-(CAPPED_VIDEO_MAX_STACK - 1) * CAPPED_VIDEO_PERIOD)
            : sim.lastCappedWatchedTime.AddSeconds(CAPPED_VIDEO_PERIOD);
    }

    public bool IsRewardedVideoAvailable() => IsRewardedVideoReady();

    public bool IsRewardedCappedVideoAvailable(DateTime lastCappedWatchedTime) =>
        IsRewardedVideoReady() && GetNumCappedVideo(lastCappedWatchedTime) > 0;

    /// <summary>How many free videos are banked.</summary>
    public int GetNumCappedVideo(DateTime lastCappedWatchedTime)
    {
        if (!TrustedTime.IsReady())
            return 0;
        double periods = Math.Floor((TrustedTime.Get() - lastCappedWatchedTime).TotalSeconds / CAPPED_VIDEO_PERIOD);
        return (int)Math.Min(CAPPED_VIDEO_MAX_STACK, periods);
    }

    private bool IsRewardedVideoReady() => adBridge.IsAdReady();

    private void Prepare(bool isCapped)
    {
        // The second before the video is the one in which nobody minds a pause.
        GC.Collect();
        wasTheVideoCapped = isCapped;
        hasBeenWatchingAdWithoutIntermission = true;
        prepTime = TIME_BEFORE_VIDEO;
    }

    private void LoadRewardedVideo()
    {
        Log.Message("AD LOADING");
        adBridge.LoadAd();
    }

    private IEnumerator KeepVideoLoaded()
    {
        while (inst == this)
        {
            adBridge.Update();
            if (!IsWatchingAnyAd() && Clock.Time - lastAddLoadTime > TIME_BETWEEN_LOADS && !IsRewardedVideoReady())
            {
                lastAddLoadTime = (float)Clock.Time;
                LoadRewardedVideo();
            }

            yield return null;
        }
    }
}
