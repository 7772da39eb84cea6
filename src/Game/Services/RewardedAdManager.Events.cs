using System.Collections;
using Engine.Host;

namespace Services;

// What the video service reports.
public partial class RewardedAdManager
{
    public void OnInitialized() => LoadRewardedVideo();

    public void OnAdAvailable(string message) => Log.Message("AD AVAILABLE: " + message);

    public void OnAdNotAvailable(string message) => Log.Message("AD NOT AVAIABLE: " + message);

    public void OnAdViewed(string message) => AdjustTracker.TrackAdWatchedEventData(wasTheVideoCapped, ad_view);

    public void OnAdClicked(string message) => AdjustTracker.TrackAdWatchedEventData(wasTheVideoCapped, ad_clicked);

    public void OnRewardVideoValidated()
    {
        shouldGiveRewardCapped = wasTheVideoCapped;
        shouldGiveReward = !wasTheVideoCapped;
        AdjustTracker.TrackAdWatchedEventData(wasTheVideoCapped, ad_completed);
        AppsFlyerTrackerCallbacks.instance?.TrackAdWatchedEventData(wasTheVideoCapped);
        Log.Message("AD VALIDATED");
    }

    public void OnRewardVideoNotValidated()
    {
    }

    public void OnAdClosed(string message)
    {
        Log.Message("AD CLOSED " + message);
        FrameTasks.Run(ResetBools());
    }

    public void OnAdError(string message)
    {
        Log.Message("AD ERROR: " + message);
        shouldGiveReward = false;
        shouldGiveRewardCapped = false;
        hasFailed = true;
        FrameTasks.Run(ResetBools());
    }

    private IEnumerator ResetBools()
    {
        yield return Wait.Seconds(TIME_AFTER_VIDEO);
        isWatchingAd = false;
        isWatchingAdCapped = false;

        // The next frame then loads a new video unless one is ready.
        lastAddLoadTime = -TIME_BETWEEN_LOADS;
    }
}
