namespace com.Qyx.Wexa;

/// <summary>All about adverts that the publisher's server decides. What its text leaves out keeps the value given here.</summary>
public class AdConfigData
{
    public bool IsEnableAds { get; set; } = true;
    public string[] IdDeviceTests { get; set; } = ["id01", "id02"];
    public EAdPosition AdPosition { get; set; } = EAdPosition.Bottom;

    // Asked in this order.
    public ERewardedAdNetwork[] rewardAdOrder = [ERewardedAdNetwork.AdMob, ERewardedAdNetwork.UnityAds, ERewardedAdNetwork.Vungle];
    public EInterstitialAdNetwork[] interstitialAdsOrder = [EInterstitialAdNetwork.AdMob, EInterstitialAdNetwork.UnityAds];
    public EVideoAdNetwork[] videoAdsOrder = [EVideoAdNetwork.UnityAds];
    public EBannerAdNetwork[] bannerAdsOrder = [EBannerAdNetwork.AdMob];

    public ZelkAdColonyConfigData? adColonyConfigData;
    public AdmobConfigData? admobConfig;
    public UnityAdConfigData? unityAdConfig;
    public VungleConfigData? vungleConfig;
    public FacebookAdConfigData? facebookAdConfig;
    public ZelkChartboostConfigData? chartboostConfigData;
    public ZelkMopubConfigComponent? mopubConfigComponent;
    public ZelkIronSourceComponent? ironSourceComp;

    /// <summary>Requests until an interstitial is shown.</summary>
    public int counterIntervalShowInterstitial = 1;

    /// <summary>Seconds of real time between two.</summary>
    public int timeIntervalInterstitial = 15;

    /// <summary>Show a banner as soon as there is one.</summary>
    public bool isShowBannerAd;

    /// <summary>Seconds.</summary>
    public int timeDelayRequestAdWhenFailed = 30;
}
