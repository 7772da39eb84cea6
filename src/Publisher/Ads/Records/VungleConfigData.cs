/*
 * Draws a Vungle app and then one of its placements, and remembers both. GetApp or GetAppId must
 * come before GetPlacementId, which reads the remembered app; SetLoadAd and IsLoadAd then work on
 * the remembered placement.
 */
namespace com.Qyx.Wexa;

public class VungleConfigData
{
    public bool enableAd;

    // Set by the product; no downloaded text names accounts.
    [JsonIgnore]
    public VungleAppData[] androidApps = [], iosApps = [], winphoneApps = [];

    private VungleAppData? _appCurrent;
    private VunglePlacementData? _placementCurrent;

    public VungleAppData? GetApp() => _appCurrent = Pick.Any(androidApps);

    public string GetAppId() => GetApp()?.appId ?? "";

    public string GetPlacementId()
    {
        // The placement drawn before loses its loaded state, even if no new one can be drawn.
        _placementCurrent?.isLoad = false;
        if (_appCurrent?.placements is not { Length: > 0 } placements)
            return "";
        _placementCurrent = Pick.Any(placements);
        return GetPlacementIdCurrent();
    }

    public bool IsLoadAd() => _placementCurrent?.isLoad == true;

    public string GetPlacementIdCurrent() => _placementCurrent?.id ?? "";

    public void SetLoadAd(string placementID, bool adPlayable)
    {
        // A report about a placement other than the current one is ignored.
        if (_placementCurrent?.id == placementID)
            _placementCurrent.isLoad = adPlayable;
    }
}

public class VungleAppData
{
    public string appId = "";
    public string appName = "";
    public VunglePlacementData[]? placements;
}

public class VunglePlacementData
{
    public string id = "";
    public string name = "";
    public EAdType adType = EAdType.Rewarded;

    [JsonIgnore]
    public bool isLoad;
}
