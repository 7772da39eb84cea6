/*
 * Plain records: display counts grouped by advert format and then by network, and a separate entry
 * with name, priority and switch.
 */
namespace com.Qyx.Wexa;

/// <summary>How often each network showed adverts of one format.</summary>
public class ZelkTrackAdData
{
    public EAdType _adType;
    public List<ZelkTrackAdNetworkData> _networks = [];
}

public class ZelkTrackAdNetworkData
{
    public EAdNetwork _adNetwork;
    public int _count;
}

public class AdDataComponent
{
    /// <summary>
    /// The attributes tie the members to lower-case keys in the JSON text.
    /// </summary>
    [JsonProperty("name")]
    public string Name = "";

    [JsonProperty("priority")]
    public int Priority;

    [JsonProperty("enable")]
    public bool Enable;
}
