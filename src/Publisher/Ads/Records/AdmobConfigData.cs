/*
 * Holds the AdMob settings and the identifiers of one or more accounts for each platform. The
 * getters go through GetAppInfo, which draws a random entry of AndroidAppInfos by way of Pick.Any,
 * and they answer with an empty string when there is no entry. Nothing remembers the drawn entry,
 * so each getter call draws again.
 */
namespace com.Qyx.Wexa;

public class AdmobConfigData
{
    public string? Version { get; set; }
    public bool IsEnableAd { get; set; } = true;
    /// <summary>
    /// Starts with one entry of defaults, so the getters have something to draw before any settings
    /// are read.
    /// </summary>
    public ZelkAdmobAppInfo[] AndroidAppInfos { get; set; } = [new()];

    public ZelkAdmobAppInfo[] IosAppInfos { get; set; } =
    [
        new()
        {
            // Properties not set in this initializer, such as AppId and the names, keep the
            // defaults of ZelkAdmobAppInfo.
            BannerId = "ca-app-pub-3940256099942544/2934735716",
            InterstitialId = "ca-app-pub-3940256099942544/4411468910",
            InterstitialVideoId = "ca-app-pub-3940256099942544/5135589807",
            RewardId = "ca-app-pub-3940256099942544/1712485313",
            NativeAdvancedId = "ca-app-pub-3940256099942544/3986624511",
            NativeAdvancedVideoId = "ca-app-pub-3940256099942544/2521693316",
        },
    ];

    /// <summary>The product is made for children.</summary>
    public bool ForChild { get; set; }

    /// <summary>
    /// Null for a null or empty list. With several entries, two calls may give different accounts,
    /// so keep the result when identifiers must belong together.
    /// </summary>
    public ZelkAdmobAppInfo? GetAppInfo() => Pick.Any(AndroidAppInfos);
    /// <summary>
    /// An empty string means that no account could be drawn.
    /// </summary>
    public string GetAppId() => GetAppInfo()?.AppId ?? "";
    public string GetBannerId() => GetAppInfo()?.BannerId ?? "";
    public string GetInterstitialId() => GetAppInfo()?.InterstitialId ?? "";
    public string GetRewardId() => GetAppInfo()?.RewardId ?? "";
    public string GetNativeId() => GetAppInfo()?.NativeAdvancedId ?? "";
}

/// <summary>The identifiers of one account; the standard ones are the network's public samples.</summary>
public class ZelkAdmobAppInfo
{
    public string AppName { get; set; } = "_appName";
    /// <summary>
    /// An AdMob app identifier has a tilde before its last number, while the advert unit
    /// identifiers below have a slash.
    /// </summary>
    public string AppId { get; set; } = "ca-app-pub-3940256099942544~3347511713";
    public string BannerName { get; set; } = "_bannerName";
    public string BannerId { get; set; } = "ca-app-pub-3940256099942544/6300978111";
    public string InterstitialName { get; set; } = "_interstitialName";
    public string InterstitialId { get; set; } = "ca-app-pub-3940256099942544/1033173712";
    public string InterstitialVideoName { get; set; } = "_interstitialVideoName";
    public string InterstitialVideoId { get; set; } = "ca-app-pub-3940256099942544/8691691433";
    public string RewardName { get; set; } = "_rewardName";
    public string RewardId { get; set; } = "ca-app-pub-3940256099942544/5224354917";
    public string NativeAdvancedName { get; set; } = "_nativeAdvancedName";
    public string NativeAdvancedId { get; set; } = "ca-app-pub-3940256099942544/2247696110";
    public string NativeAdvancedVideoName { get; set; } = "_nativeAdvancedVideoName";
    public string NativeAdvancedVideoId { get; set; } = "ca-app-pub-3940256099942544/1044960115";
}
