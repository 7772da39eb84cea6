/*
 * Holds Facebook's advert identifiers by platform and format; each getter draws a random entry
 * from its list.
 */
namespace com.Qyx.Wexa;

public class FacebookAdConfigData
{
    public bool enableAd = true;
    public string[] androidBannerIds = [];
    public string[] androidInterstitialIds = [];
    public string[] androidRewardIds = [];
    public string[] iosBannerIds = [];
    public string[] iosInterstitialIds = [];
    public string[] iosRewardIds = [];

    /// <summary>
    /// An empty or null list gives an empty string, which is the result until identifiers are
    /// filled in.
    /// </summary>
    public string GetBannerId() => Pick.Any(androidBannerIds) ?? "";
    public string GetInterstitialId() => Pick.Any(androidInterstitialIds) ?? "";
    public string GetRewardId() => Pick.Any(androidRewardIds) ?? "";
}
