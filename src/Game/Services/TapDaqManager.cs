namespace Services;

/// <summary>Carries calls and events between the manager and the platform's video service; decides nothing.</summary>
public class TapDaqManager : IAdBridge
{
    public string tag = "default";
    public RewardedAdManager rewardedAdManager;

    public void Init() => Outside.Video.Init(debugMode: false);

    public bool IsAdReady() => Outside.Video.IsReady(tag);

    public void LoadAd() => Outside.Video.Load(tag);

    public void ShowAd() => Outside.Video.Show(tag);

    public void Update()
    {
    }

    public void EnableCallbacks()
    {
        IRewardedVideo video = Outside.Video;
        video.ConfigLoaded += OnTapdaqConfigLoaded;
        video.RewardVideoValidated += OnRewardVideoValidated;
        video.AdAvailable += OnAdAvailable;
        video.AdNotAvailable += OnAdNotAvailable;
        video.AdClicked += OnAdClicked;
        video.AdClosed += OnAdClosed;
        video.AdDidDisplay += OnAdDidDisplay;
        video.AdError += OnAdError;
        video.AdWillDisplay += OnAdWillDisplay;
    }

    public void DisableCallbacks()
    {
        IRewardedVideo video = Outside.Video;
        video.ConfigLoaded -= OnTapdaqConfigLoaded;
        video.RewardVideoValidated -= OnRewardVideoValidated;
        video.AdAvailable -= OnAdAvailable;
        video.AdNotAvailable -= OnAdNotAvailable;
        video.AdClicked -= OnAdClicked;
        video.AdClosed -= OnAdClosed;
        video.AdDidDisplay -= OnAdDidDisplay;
        video.AdError -= OnAdError;
        video.AdWillDisplay -= OnAdWillDisplay;
    }

    private void OnTapdaqConfigLoaded() => rewardedAdManager.OnInitialized();

    private void OnRewardVideoValidated(VideoReward? reward)
    {
        if (reward == null)
            return;
        if (reward.RewardValid)
            rewardedAdManager.OnRewardVideoValidated();
        else
            rewardedAdManager.OnRewardVideoNotValidated();
    }

    private void OnAdAvailable(VideoEvent e) => rewardedAdManager.OnAdAvailable(e.message);

    private void OnAdNotAvailable(VideoEvent e) => rewardedAdManager.OnAdNotAvailable(e.message);

    private void OnAdClicked(VideoEvent e) => rewardedAdManager.OnAdClicked(e.message);

    private void OnAdClosed(VideoEvent e) => rewardedAdManager.OnAdClosed(e.message);

    private void OnAdDidDisplay(VideoEvent e) => rewardedAdManager.OnAdViewed(e.message);

    private void OnAdError(VideoEvent e) => rewardedAdManager.OnAdError(e.message);

    private void OnAdWillDisplay(VideoEvent e)
    {
    }
}
