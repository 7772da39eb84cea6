/*
 * Turns the static advert events into actions: OnAwake subscribes the handlers and OnDestroy
 * removes them. A loaded banner leads to ShowBannerAds and then to FixSizeShapeBanner, which
 * chooses a size in a later step and stores it in sizeAdsShape; Step copies that field to the
 * active shape on every call. A closed interstitial or an ended rewarded advert goes to
 * EventsManager, and the three rewarded outcomes share LogReward.
 */
using System.Numerics;

namespace com.Qyx.Wexa;

/// <summary>Keeps the adverts' configuration, paces them, and tells the analytics how they ended. No network is connected.</summary>
public partial class AdsManager : SingletonMono<AdsManager>, IFrameStep
{
    private static readonly Vector2 smallBanner = new(320f, 50f);
    private static readonly Vector2 largeBanner = new(728f, 100f);

    private const int HIGHEST_SMALL_SCREEN = 720;

    /// <summary>
    /// Starting from an empty delegate lets the events be raised without a null check.
    /// </summary>
    public static event Action<ERewardedAdNetwork, string, double> OnRewardedAdCompleted = delegate { };
    public static event Action<ERewardedAdNetwork> OnRewardedAdSkiped = delegate { };
    public static event Action<ERewardedAdNetwork> OnRewardedAdFailed = delegate { };
    public static event Action<EInterstitialAdNetwork> OnInterstitialAdClosed = delegate { };
    public static event Action<EBannerAdNetwork> OnBannerAdLoad = delegate { };

    public AdConfigData? adConfigData = new();
    public Dictionary<EAdType, ZelkTrackAdData> _dicTrackAdData = [];

    /// <summary>How large the place of a banner is.</summary>
    public Vector2 sizeAdsShape = smallBanner;

    /// <summary>
    /// Missing settings count as disabled, because comparing null with true gives false.
    /// </summary>
    public bool IsEnalbleAds() => adConfigData?.IsEnableAds == true;

    protected override void OnAwake()
    {
        // The events are static and would keep a destroyed manager alive and called, so each
        // subscription here needs its counterpart in OnDestroy.
        QyxCoreManager.OnDownloadQyxConfigCompleted += QyxCoreManager_OnDownloadQyxConfigCompleted;
        OnBannerAdLoad += AdsManager_OnBannerAdLoad;
        OnBannerShow += AdsManager_OnBannerShow;
        OnInterstitialAdClosed += AdsManager_OnInterstitialAdClosed;
        OnRewardedAdCompleted += AdsManager_OnRewardedAdCompleted;
        OnRewardedAdSkiped += AdsManager_OnRewardedAdSkiped;
        OnRewardedAdFailed += AdsManager_OnRewardedAdFailed;
    }

    protected override void OnDestroy()
    {
        QyxCoreManager.OnDownloadQyxConfigCompleted -= QyxCoreManager_OnDownloadQyxConfigCompleted;
        OnBannerAdLoad -= AdsManager_OnBannerAdLoad;
        OnBannerShow -= AdsManager_OnBannerShow;
        OnInterstitialAdClosed -= AdsManager_OnInterstitialAdClosed;
        OnRewardedAdCompleted -= AdsManager_OnRewardedAdCompleted;
        OnRewardedAdSkiped -= AdsManager_OnRewardedAdSkiped;
        OnRewardedAdFailed -= AdsManager_OnRewardedAdFailed;
    }

    public void Step(float dt)
    {
        // An inactive shape is left alone; FixSizeShapeBanner is what activates it.
        if (QyxCoreManager.Instance?.AdsBannerShape is { Active: true } shape)
            shape.Size = sizeAdsShape;
    }

    /// <summary>Shows the place of a banner in the next frame.</summary>
    public void FixSizeShapeBanner()
    {
        if (QyxCoreManager.Instance?.AdsBannerShape is not { } shape)
            return;
        // The delay of 0 makes the routine yield once before the shape changes, so this method
        // returns with the old size still set.
        FrameTasks.Run(IEWaitForSeconds(0f, () =>
        {
            shape.Active = true;
            // The limit itself counts as small: a height of 720 gives 320 x 50, and 721 gives 728
            // x 100.
            shape.Size = sizeAdsShape = Screen.Height > HIGHEST_SMALL_SCREEN ? largeBanner : smallBanner;
            Log.Message("@LOG AdsManager size:" + sizeAdsShape.X + "," + sizeAdsShape.Y);
        }));
    }

    public IEnumerator IEWaitForSeconds(float delay, Action? callback)
    {
        // A delay of zero or less yields null instead of a timed wait, so the callback still
        // doesn't run before the first yield.
        yield return delay > 0f ? Wait.Seconds(delay) : null;
        callback?.Invoke();
    }

    private void AdsManager_OnBannerAdLoad(EBannerAdNetwork adNetwork)
    {
        // Stops when the settings are null as well as when the flag is false.
        if (adConfigData?.isShowBannerAd != true)
            return;
        ShowBannerAds();
        FixSizeShapeBanner();
    }

    private void AdsManager_OnInterstitialAdClosed(EInterstitialAdNetwork adNetwork) =>
        EventsManager.Instance.LogEvent("ads_interstitial_close", "ads_network", adNetwork.ToString());

    private void AdsManager_OnRewardedAdCompleted(ERewardedAdNetwork adNetwork, string nameAd, double value) => LogReward(adNetwork, "completed");

    private void AdsManager_OnRewardedAdSkiped(ERewardedAdNetwork adNetwork) => LogReward(adNetwork, "skipped");

    private void AdsManager_OnRewardedAdFailed(ERewardedAdNetwork adNetwork) => LogReward(adNetwork, "failed");

    /// <summary>
    /// One event name serves all three outcomes; the status tells them apart.
    /// </summary>
    private static void LogReward(ERewardedAdNetwork adNetwork, string status) =>
        EventsManager.Instance.LogEvent("ads_reward_end", new Dictionary<string, string> { ["ads_network"] = adNetwork.ToString(), ["status"] = status });
}
