namespace com.Qyx.Wexa;

public class ZelkIronSourceComponent
{
    public bool enableAd;

    // Set by the product; no downloaded text names accounts.
    [JsonIgnore]
    public string[] _androidIds = [], _iosIds = [];

    public string GetAppId() => Pick.Any(_androidIds) ?? "";
}
