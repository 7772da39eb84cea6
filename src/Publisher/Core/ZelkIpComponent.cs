namespace com.Qyx.Wexa;

/// <summary>Roughly where the device is, as the geolocation service tells.</summary>
public class ZelkIpComponent
{
    public string country = "None";
    public string countryCode = "None";
    public string city = "None";
    public string lat = "None";
    public string lon = "None";

    [JsonIgnore]
    public string deviceUniqueIdentifier = "None";

    [JsonIgnore]
    public string deviceModel = "None";
}
