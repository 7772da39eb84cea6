namespace com.Qyx.Wexa;

/// <summary>The library's settings as the publisher's server gives them. Each address comes with the version that its owner compares with what it keeps.</summary>
public class QyxConfigData
{
    public bool IsDebug;
    public int TargetFrameRate = 60;
    public bool IsShowTextVersion;
    public bool IsNeverSleep = true;
    public string idOrNameApp = "";
    public string urlAssetBundle = "";
    public int versionAssetBundle = 1;
    public string urlConfigAds = "";
    public int versionAds = 1;
    public string urlConfigWebView = "";
    public int versionWebView = 1;
    public string urlInAppPurchase = "";
    public int versionIAP = 1;
    public string urlSocial = "";
    public int versionSocial = 1;
    public string urlConfigSms = "";
}
