/*
 * Holds one set of MoPub names and identifiers per platform, as plain data without any selection
 * logic.
 */
namespace com.Qyx.Wexa;

public class ZelkMopubConfigComponent
{
    /// <summary>
    /// Both components start as objects with placeholder texts, so a reader can reach their
    /// properties even when no settings were given.
    /// </summary>
    public ZelkMopubAdComponent AndroidComponent { get; set; } = new();
    public ZelkMopubAdComponent IosComponent { get; set; } = new();
}

public class ZelkMopubAdComponent
{
    public string AppName { get; set; } = "_appName";
    public string AppId { get; set; } = "_appId";
    public string BannerName { get; set; } = "_bannerName";
    public string BannerId { get; set; } = "_bannerId";
    public string InterstitialName { get; set; } = "_interstitialName";
    public string InterstitialId { get; set; } = "_interstitialId";
    public string RewardName { get; set; } = "_rewardName";
    public string RewardId { get; set; } = "_rewardId";
    public string NativeAdvancedName { get; set; } = "_nativeAdvancedName";
    public string NativeAdvancedId { get; set; } = "_nativeAdvancedId";
}
