/*
 * Holds AdColony accounts with their zones and gives one randomly drawn account in two shapes, a
 * flat list or a dictionary. Each call draws again.
 */
namespace com.Qyx.Wexa;

public class ZelkAdColonyConfigData
{
    public bool EnableAd { get; set; } = true;
    public ZelkAdColonyAppInfo[]? AndroidInfos { get; set; }
    public ZelkAdColonyAppInfo[]? IosInfos { get; set; }

    public ZelkAdColonyAppInfo? GetAppInfo() => Pick.Any(AndroidInfos);

    /// <summary>An account's identifier, then those of its zones.</summary>
    public List<string> GetConfigApp() => GetAppInfo() is { } app ? [app.AppId, .. app.GetZoneIds()] : [];

    /// <summary>
    /// An account "a" with zones "x" and "y" gives "a" mapped to ["x", "y"]; without an account the
    /// result is null, where GetConfigApp gives an empty list.
    /// </summary>
    public Dictionary<string, string[]>? GetDictionConfigApp() => GetAppInfo() is { } app ? new() { [app.AppId] = app.GetZoneIds() } : null;
}

public class ZelkAdColonyAppInfo
{
    public string AppName { get; set; } = "";
    public string AppId { get; set; } = "";
    public ZelkAdColonyZoneInfo[]? Zones { get; set; }

    /// <summary>
    /// Missing zones count as none.
    /// </summary>
    internal string[] GetZoneIds() => [.. (Zones ?? []).Select(static zone => zone.ZoneId)];
}

public class ZelkAdColonyZoneInfo
{
    public string ZoneName { get; set; } = "";
    public string ZoneId { get; set; } = "";
}
