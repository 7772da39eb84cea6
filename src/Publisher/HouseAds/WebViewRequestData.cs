namespace com.Qyx.Wexa;

/// <summary>What the publisher's service wants to know of the device.</summary>
public class WebViewRequestData
{
    public bool useRequestData = true;
    public WebViewConfigData webViewConfigData = new();
    public string devicename = "";
    public int width = 375;
    public int height = 667;
    public string timezone = "-8";
    public string cname = "";
    public string ccountry = "US";
    public string ccountrycode = "310";
    public string cnetworkcode = "300";
    public string language = "en-US";
    public string region = "en-US";
    public int platform = 1;

    /// <summary>Empty while the service has no address.</summary>
    public string CreateRequestLink()
    {
        string link = webViewConfigData.linkRequestAndroid;
        if (useRequestData && link.Length > 0)
        {
            link = link.EndsWith('/') ? link[..^1] : link;
            link += "?random=" + webViewConfigData.random + Query("username", webViewConfigData.username) + Query("idfa", webViewConfigData.idfa)
                + Query("devicename", devicename) + "&width=" + width + "&height=" + height + Query("timezone", timezone) + Query("cname", cname)
                + Query("ccountry", ccountry) + Query("ccountrycode", ccountrycode) + Query("cnetworkcode", cnetworkcode)
                + Query("language", language) + Query("region", region);
        }

        Log.Message("linkRequest: " + webViewConfigData.linkRequestAndroid);
        return link;
    }

    private static string Query(string name, string value) => "&" + name + "=" + Uri.EscapeDataString(value);
}
