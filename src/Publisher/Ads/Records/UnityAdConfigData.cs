/*
 * Holds the Unity Ads switches and accounts; GetIdAd draws a random account through GetAppInfo and
 * reads its identifier.
 */
namespace com.Qyx.Wexa;

public class UnityAdConfigData
{
    public bool enableAd;
    public bool testMode;
    /// <summary>
    /// The single null entry makes the list non-empty, yet the draw still gives null, and GetIdAd
    /// then answers with an empty string.
    /// </summary>
    public ZelkUnityAdsAppInfo?[] AndroidAppInfos = [null];
    public ZelkUnityAdsAppInfo?[] IosAppInfos = [null];

    public ZelkUnityAdsAppInfo? GetAppInfo() => Pick.Any(AndroidAppInfos);

    public string GetIdAd() => GetAppInfo()?.IdAd ?? "";
}

public class ZelkUnityAdsAppInfo
{
    public string? NameApp { get; set; }
    public string? IdApp { get; set; }
    public string? IdAd { get; set; }
    public string BannerPlacementId { get; set; } = "banner";
    public string InterstitialPlacementId { get; set; } = "interstitial";
    public string VideoPlacementId { get; set; } = "video";
    public string RewardPlacementId { get; set; } = "rewardedVideo";
}
