using Engine.Drawing;

namespace com.Qyx.Wexa;

/// <summary>One of the publisher's other products.</summary>
public class WebViewRowData
{
    public string id = "";
    public string offname = "";

    /// <summary>The icon's address.</summary>
    public string image = "";

    [JsonProperty("des")]
    public string description = "";

    /// <summary>Its page in a store, which may know the icon.</summary>
    [JsonProperty("link_preview")]
    public string linkPreview = "";

    public string link = "";

    [JsonIgnore]
    public Picture? wwwIconApp;

    [JsonIgnore]
    public bool isIconAppError;

    public bool IsCorrectData() => wwwIconApp != null && !isIconAppError;
}
