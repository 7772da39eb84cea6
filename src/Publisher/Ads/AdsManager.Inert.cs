using Engine.Widgets;

namespace com.Qyx.Wexa;

// Networks that are not connected: they never have anything to show.
public partial class AdsManager
{
    public static event Action<EVideoAdNetwork> OnVideodAdCompleted = delegate { };
    public static event Action<EVideoAdNetwork> OnVideodAdFailed = delegate { };
    public static event Action<EInterstitialAdNetwork> OnInterstitialAdFailed = delegate { };
    public static event Action<EBannerAdNetwork> OnBannerShow = delegate { };

    public Action? InterstitialAdmob_OnleAdLeavingApplication, InterstitialAdmob_OnleAdLoaded, InterstitialAdmob_OnleAdOpening;
    public Image? imageIcon;
    public ZelkIronSourceComponent? ironSourceComp;

    public void InitAds() { }
    public void AdsManager_OnBannerShow(EBannerAdNetwork adNetwork) { }
    public bool IsInterstitialAdReady(EInterstitialAdNetwork adsType) => false;
    public bool IsRewardAdsReady(ERewardedAdNetwork adsType) => false;
    public bool ShowRewardAd(ERewardedAdNetwork adsType) => false;
    public bool IsVideoAdsReady() => false;
    public bool IsVideoAdReady(EVideoAdNetwork adType) => false;
    public bool ShowVideoAd(EVideoAdNetwork adType) => false;
    public bool IsBannerAdReady(EBannerAdNetwork type) => false;
    public bool HideBannerAd(EBannerAdNetwork type) => false;
    public bool DestroyBannerAd(EBannerAdNetwork type) => false;

    public void InitAdColony() { }
    public void ConfigAdColony() { }
    public bool RequestAdColony() => false;
    public bool IsAdColonyReady() => false;
    public bool ShowAdColony() => false;

    public void InitializationAdmob() { }
    public void DestroyInterstitialAdmob() { }
    public void RequestBannerAdmob() { }
    public void RequestInterstitialAdmob() => ZelkHelper.Reset(_tweenInterstitialAdmob);
    public void RequestRewardAdmob() => ZelkHelper.Reset(_tweenRewardAdmob);
    public bool IsInterstitialAdmobReady() => false;
    public bool ShowInterstitialAdmob() => false;
    public bool IsRewardAdMobReady() => false;
    public bool ShowRewardAdmobAd() => false;
    public bool IsBannerAdAdmobReady() => false;
    public bool ShowBannerAdAdmob() => false;
    public bool HideBannerAdAdmob() => false;
    public bool DestroyBannerAdAdmob() => false;

    public void InitNativeAd() { }
    public void ShowNative(Node registerIconObject, Node registerMainImgObject, Node registerCallActionObject, Action<ZelkDataNativeAd> callBack) { }
    public ZelkDataNativeAd? GetDataNativeAd() => null;

    public void InitChartboost() { }
    public void ReloadChartboostSetting() { }
    public void CacheRewardedChartboost() { }
    public bool IsRewardChartboostReady() => false;
    public bool ShowRewardCharstboost() => false;

    public void InitializationFacebookAd() { }
    public void LoadBannerFB() { }
    public void LoadInterstitialFB() { }
    public void LoadRewardedFB() { }
    public void DestroyBannerFB() { }
    public bool ShowBannerFB() => false;
    public bool IsInterstitialFBReady() => false;
    public bool ShowInterstitialFB() => false;
    public bool IsRewardFbAdsReady() => false;
    public bool ShowRewardFB() => false;

    public void InitIronSource() { }
    public void RegisterEventIronSourceBanner() { }
    public void RegisterEventIronSourceReward() { }
    public void RegisterEventIronSourceInterstitial() { }
    public void LoadIronSourceBanner() { }
    public void LoadIronSourceInterstitial() { }
    public bool IsIronSourceInterstitialReady() => false;
    public bool ShowIronSourceInterstitial() => false;
    public bool IsIronSourceRewardReady() => false;
    public bool ShowIronSourceReward() => false;
    public bool IsIronSourceBannerReady() => true;
    public bool ShowIronSourceBanner() => false;
    public bool HideIronSourceBanner() => false;
    public bool DestroyIronSourceBanner() => false;

    public void InitMopub() { }

    public void StartUnityAds() { }
    public void InitializationUnityAds() { }
    public void RequestUnityAds() { }
    public bool IsRewardedUnityAdReady() => false;
    public bool ShowRewardUnityAd() => false;
    public bool IsVideoUnityAdReady() => false;
    public bool ShowVideoUnityAd() => false;
    public bool IsInterstitialUnityAdReady() => false;
    public bool ShowInterstitialUnityAd() => false;
    public bool IsBannerUnityAdReady() => false;
    public bool ShowBannerUnityAd() => false;

    public void VungleLoadAd() { }
    public bool InitVungle() => false;
    public bool IsRewardVungleReady() => false;
    public bool ShowRewardVungleAd() => false;
}
