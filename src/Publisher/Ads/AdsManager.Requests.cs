namespace com.Qyx.Wexa;

// What a product asks for. The networks of a format are asked in the configured order.
public partial class AdsManager
{
    /// <summary>Seconds of real time. The first interstitial is never held back.</summary>
    public float lastTimeShowInterstital = -10000f;

    public int countEventShowInterstitial;
    public Action? _onInterstitialClose;

    public void SetOrderInterstitialAds(EInterstitialAdNetwork[]? adNetworks)
    {
        if (adNetworks?.Length > 0)
            adConfigData!.interstitialAdsOrder = adNetworks;
    }

    public void SetOrderRewardAds(ERewardedAdNetwork[]? rewardedAdNetworks)
    {
        if (rewardedAdNetworks?.Length > 0)
            adConfigData!.rewardAdOrder = rewardedAdNetworks;
    }

    public void SetOrderBannerAds(EBannerAdNetwork[]? adNetworks)
    {
        if (adNetworks?.Length > 0)
            adConfigData!.bannerAdsOrder = adNetworks;
    }

    public bool IsInterstitialAdsReady() => Ask(nameof(IsInterstitialAdsReady), () => IsInterstitialDue() && AskAll(adConfigData!.interstitialAdsOrder, IsInterstitialAdReady));

    /// <summary>Neither too soon after the last one nor before enough requests.</summary>
    public bool IsInterstitialDue() => adConfigData is { IsEnableAds: true } config
        && (float)Clock.SinceStart - lastTimeShowInterstital >= config.timeIntervalInterstitial
        && countEventShowInterstitial + 1 >= config.counterIntervalShowInterstitial;

    public bool ShowInterstitialAds(int adsInterval = -1, Action? onInterstitialClose = null, string locationId = "", EInterstitialAdNetwork[]? adNetworks = null) =>
        Ask(nameof(ShowInterstitialAds), () =>
        {
            SetOrderInterstitialAds(adNetworks);
            _onInterstitialClose = onInterstitialClose;
            if (adsInterval >= 1)
                adConfigData!.timeIntervalInterstitial = adsInterval;
            Log.Message("@LOG_Qyx AdsManager.ShowInterstitialAds Start");
            return IsInterstitialAdsReady() && AskAll(adConfigData!.interstitialAdsOrder, ShowInterstitialAd);
        });

    public bool ShowInterstitialAd(EInterstitialAdNetwork adsType)
    {
        Log.Message("<color=green>@LOG ShowInterstitialAd adsType: " + adsType + "</color>");
        return false;
    }

    public bool IsRewardAdsReady() => Ask(nameof(IsRewardAdsReady), () => AskAll(adConfigData!.rewardAdOrder, IsRewardAdsReady));

    public bool ShowRewardAds() => Ask(nameof(ShowRewardAds), () => AskAll(adConfigData!.rewardAdOrder, ShowRewardAd));

    public bool ShowVideoAds() => Ask(nameof(ShowVideoAds), () => AskAll(adConfigData!.videoAdsOrder, ShowVideoAd));

    public bool IsBannerAdsReady() => Ask(nameof(IsBannerAdsReady), () => AskAll(adConfigData!.bannerAdsOrder, IsBannerAdReady));

    public bool ShowBannerAds(EBannerAdNetwork[]? adNetworks = null) => Ask(nameof(ShowBannerAds), () =>
    {
        SetOrderBannerAds(adNetworks);
        Log.Message("<color=green>ShowBannerAds Start</color>");
        return AskAll(adConfigData!.bannerAdsOrder, ShowBannerAd);
    });

    public bool ShowBannerAd(EBannerAdNetwork type)
    {
        Log.Message("<color=green>AdsManager.ShowBannerAd type:" + type + "</color>");
        return false;
    }

    public bool HideBannerAds() => Ask(nameof(HideBannerAds), () =>
    {
        Log.Message("<color=red>HideBannerAds Start</color>");
        Array.ForEach(Enum.GetValues<EBannerAdNetwork>(), type => HideBannerAd(type));
        return true;
    });

    public bool DestroyBannerAds() => Ask(nameof(DestroyBannerAds), () =>
    {
        Array.ForEach(Enum.GetValues<EBannerAdNetwork>(), type => DestroyBannerAd(type));
        return true;
    });

    public bool IsEnableAdColony() => adConfigData?.adColonyConfigData?.EnableAd == true;
    public bool IsEnableAdmobAd() => adConfigData?.admobConfig?.IsEnableAd == true;
    public bool IsEnableChartboostAd() => adConfigData?.chartboostConfigData?.EnableAd == true;
    public bool IsEnableFacebookAd() => adConfigData?.facebookAdConfig?.enableAd == true;
    public bool IsEnableVungle() => adConfigData?.vungleConfig?.enableAd == true;
    public bool IsEnableUnityAd() => false;

    /// <summary>Up to the first network that can.</summary>
    private static bool AskAll<T>(T[] networks, Func<T, bool> ask) => Array.Exists(networks, network => ask(network));

    /// <summary>An error never reaches the caller.</summary>
    private static bool Ask(string name, Func<bool> request)
    {
        try
        {
            return request();
        }
        catch (Exception e)
        {
            Log.Message(name + " ex:" + e.Message);
            return false;
        }
    }
}
