namespace com.Qyx.Wexa;

/// <summary>Where the list of house adverts is, and whether there are any.</summary>
public class WebViewConfigData
{
    public string linkRequestAndroid = "";
    public string linkRequestIos = "";
    public int random = 10;
    public string username = "";
    public string idfa = "";

    [JsonProperty("active_ads")]
    public bool activeAds;
}
