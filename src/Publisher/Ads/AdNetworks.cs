namespace com.Qyx.Wexa;

// The same network has the same number everywhere: configurations hold the numbers, events the names.

public enum EAdNetwork
{
    None = 0,
    AdColony = 1,
    AdMob = 2,
    Chartboost = 3,
    Heyzap = 4,
    UnityAds = 5,
    Vungle = 6,
    StartApp = 7,
    WebView = 8,
    ImageFromServer = 9,
    Applovin = 10,
    Tapjoy = 11,
    Fyber = 12,
    Mopub = 13,
    FacebookAudience = 14,
    Receptiv = 15,
    IronSource = 16,
    Appnext = 17,
}

public enum EBannerAdNetwork { None = 0, AdMob = 2, Heyzap = 4, UnityAds = 5, WebView = 8, FacebookAudience = 14, IronSource = 16 }

public enum EInterstitialAdNetwork
{
    None = 0,
    AdColony = 1,
    AdMob = 2,
    Chartboost = 3,
    Heyzap = 4,
    UnityAds = 5,
    WebView = 8,
    FacebookAudience = 14,
    IronSource = 16,
    Appnext = 17,
}

public enum EVideoAdNetwork { None = 0, AdColony = 1, AdMob = 2, UnityAds = 5, Appnext = 17 }

public enum ERewardedAdNetwork
{
    None = 0,
    AdColony = 1,
    AdMob = 2,
    Chartboost = 3,
    Heyzap = 4,
    UnityAds = 5,
    Vungle = 6,
    Mopub = 13,
    FacebookAudience = 14,
    IronSource = 16,
    Appnext = 17,
}

public enum EAdType { Banner = 0, Interstitial = 1, Rewarded = 2, Video = 3, Native = 4 }

public enum EAdPosition { Top = 0, Bottom = 1, TopLeft = 2, TopRight = 3, BottomLeft = 4, BottomRight = 5, Center = 6 }
