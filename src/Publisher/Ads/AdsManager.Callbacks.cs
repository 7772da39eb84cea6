using Engine.Motion;

namespace com.Qyx.Wexa;

// Where the networks report back.
public partial class AdsManager
{
    private const float PAUSE_BEFORE_RETRY = 3f;

    public ZelkUnityAdsAppInfo? _unityAppInfo;
    public bool _vungleInit;
    public Tween? _tweenInterstitialAdmob, _tweenRewardAdmob, _tweenLoadBannerFB;

    /// <summary>The time scale to return to after a video.</summary>
    public float _timeScale = 1f;

    public void AdColony_OnRewardGranted(string zone, bool success, string nameAd, int value) => OnRewardedAdCompleted(ERewardedAdNetwork.AdColony, nameAd, value);

    public void BannerViewAdmob_OnAdLoaded(object sender, EventArgs args) => OnBannerAdLoad(EBannerAdNetwork.AdMob);

    public void IronSourceEvents_onBannerAdLoadedEvent() => OnBannerAdLoad(EBannerAdNetwork.IronSource);

    public void IronSourceEvents_onBannerAdClickedEvent() { }

    public void AdView_AdViewDidFailWithError(string error)
    {
        Log.Message("@LOG Facebook Ads Banner failed to load with error: " + error);
        _tweenLoadBannerFB = new Sequence().Wait(PAUSE_BEFORE_RETRY).Unscaled().Start();
    }

    public void AdView_AdViewWillLogImpression() => Log.Message("@LOG Facebook Ads Banner logged impression.");

    public void AdView_AdViewDidClick() => Log.Message("@LOG Facebook Ads Banner clicked.");

    public void OnUnityAdsReady(string placementId) => Log.Message("@LOG OnUnityAdsReady placementId:" + placementId);

    public void OnUnityAdsDidError(string message) => Log.Message("@LOG OnUnityAdsDidError message:" + message);

    public void OnUnityAdsDidStart(string placementId)
    {
        Log.Message("@LOG OnUnityAdsDidStart placementId:" + placementId);
        if (_unityAppInfo?.RewardPlacementId != placementId)
            return;
        _timeScale = Clock.TimeScale;
        Clock.TimeScale = 0f;
    }

    public void Vungle_onInitializeEvent() => _vungleInit = true;

    public void Vungle_onAdStartedEvent(string placementID) { }

    public void Vungle_adPlayableEvent(string placementID, bool adPlayable)
    {
        Log.Message("Vungle Ad's playable state has been changed! placementID " + placementID + ". Now: " + adPlayable);
        adConfigData?.vungleConfig?.SetLoadAd(placementID, adPlayable);
    }
}
