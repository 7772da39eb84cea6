using Engine.Drawing;
using Newtonsoft.Json.Linq;

namespace com.Qyx.Wexa;

// First the configuration, then the list, then an icon for each product.
public partial class AdsManager
{
    public void LoadWebViewScroll()
    {
        isLoadWebViewCompleted = false;
        FrameTasks.Run(AsynLoadFileConfigWebView());
    }

    public void LoadFileDataWebView()
    {
        isLoadWebViewCompleted = false;
        FrameTasks.Run(AsynLoadFileDataWebView());
    }

    private IEnumerator AsynLoadFileConfigWebView()
    {
        yield return null;
        yield return ZelkMobileUtils.AsyncGetDataFromUrl(urlWebViewConfig, webViewConfigAsset, text =>
        {
            if (text.Length > 0)
                webViewRequestData.webViewConfigData = Records.Read<WebViewConfigData>(text) ?? new WebViewConfigData();
        });
        if (HasHouseAds)
            yield return AsynLoadFileDataWebView();
    }

    private IEnumerator AsynLoadFileDataWebView()
    {
        yield return ZelkMobileUtils.AsyncGetDataFromUrl(webViewRequestData.CreateRequestLink(), textWebViewDataDefault, text =>
        {
            if (text.Length > 0 && JToken.Parse(text) is JArray { Count: > 0 })
                webViewRowDatas = [.. Records.Read<WebViewRowData?[]>(text)!.OfType<WebViewRowData>()];
        });
        yield return AsynLoadContentDataWebView();
    }

    private IEnumerator AsynLoadContentDataWebView()
    {
        yield return null;
        if (webViewRowDatas.Count == 0)
        {
            Log.Message("AsynLoadContentWebView Failed!");
            yield break;
        }

        string store = Library.Address("app-store");
        foreach (WebViewRowData app in webViewRowDatas)
        {
            yield return store.Length > 0 && app.linkPreview.Contains(store, StringComparison.Ordinal) ? LookUpIcon(app) : LoadOwnIcon(app);
            yield return null;
        }

        Log.Message("AsynLoadContentWebView Completed!");
        isLoadWebViewCompleted = true;
    }

    private IEnumerator LoadOwnIcon(WebViewRowData app)
    {
        Task<bool> question = Web.Exists(app.image);
        yield return Wait.For(question);
        app.isIconAppError = !question.Result;
        if (app.isIconAppError)
            yield break;
        Log.Message("Load image at: " + app.image);
        yield return LoadIcon(app, app.image);
    }

    /// <summary>The store tells the icon of a product by the number in its page's address.</summary>
    private static IEnumerator LookUpIcon(WebViewRowData app)
    {
        string page = app.linkPreview[(app.linkPreview.LastIndexOf('/') + 1)..];
        string service = Library.Address("app-lookup");
        if (!page.Contains("id") || service.Length == 0)
            yield break;
        Task<WebAnswer> request = Web.Get(service + "?id=" + Uri.EscapeDataString(page.Replace("id", "").Split('?')[0]));
        yield return Wait.For(request);
        if (!request.Result.IsGood || FindFirstResult(request.Result.Text) is not { } result)
            yield break;
        string icon = result["artworkUrl60"]?.ToString() ?? "";
        app.isIconAppError = icon.Length == 0;
        if (!app.isIconAppError)
            yield return LoadIcon(app, icon);
    }

    private static JObject? FindFirstResult(string text)
    {
        try
        {
            return JObject.Parse(text)["results"] is JArray { Count: > 0 } results ? results[0] as JObject : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static IEnumerator LoadIcon(WebViewRowData app, string address)
    {
        Task<WebAnswer> request = Web.Get(address, Web.MOST_PICTURE);
        yield return Wait.For(request);
        app.wwwIconApp = Pictures.Decode(address, request.Result.Body);
        app.isIconAppError = app.wwwIconApp == null;
    }

    /// <summary>The caller waits for the answer, two seconds at most.</summary>
    public static bool WebFileExists(string uri) => Web.Exists(uri).GetAwaiter().GetResult();
}
