using System.Globalization;
using System.Numerics;

namespace com.Qyx.Wexa;

// The publisher's own adverts: a panel with all of them, and a banner with one.
public partial class AdsManager
{
    private const int PICKS = 6;

    public string urlWebViewConfig = Library.Address("house-ads");
    public string? webViewConfigAsset, textWebViewDataDefault;
    public WebViewRequestData webViewRequestData = new();
    public List<WebViewRowData> webViewRowDatas = [];
    public bool isLoadWebViewCompleted;
    public UIWebViewScrollController? webViewScrollController;

    /// <summary>Where the banner hangs.</summary>
    public Node? bannerWebViewTF;

    public float scaleBannerWebView = 0.75f;
    public UIRowAppController? rowAppControllerBanner;

    private bool HasHouseAds => webViewRequestData.webViewConfigData.activeAds;

    public void InitWebViewScroll()
    {
        webViewRequestData.devicename = Device.Model;
        (webViewRequestData.width, webViewRequestData.height) = (Screen.Width, Screen.Height);
        webViewRequestData.timezone = Device.TimeZone;
        webViewRequestData.language = webViewRequestData.region = CultureInfo.CurrentUICulture.EnglishName.Split(" (")[0];
        webViewScrollController?.HideWebViewScroll();
        bannerWebViewTF?.Active = false;
    }

    public bool IsBannerWebViewReady() => isLoadWebViewCompleted && HasHouseAds;

    public bool ShowInterstitialWebView() => isLoadWebViewCompleted && webViewScrollController?.ShowWebViewScroll(webViewRowDatas) == true;

    /// <summary>Another product each time. It never counts as an advert that was shown.</summary>
    public bool ShowBannerWebView()
    {
        if (!IsBannerWebViewReady() || webViewRowDatas.Count == 0)
            return false;
        rowAppControllerBanner ??= webViewScrollController?.CreateRowAppController()?.Get<UIRowAppController>();
        if (rowAppControllerBanner is { } row && PickApp() is { } app)
        {
            row.SetupRowApp(app);
            row.Node.SetParent(bannerWebViewTF, keepWorld: false);
            row.Node.Active = true;
            row.Node.LocalPosition = Vector3.Zero;
            row.Node.Scale = new Vector3(scaleBannerWebView);
            row.OnDownload -= RowAppControllerBanner_OnDownload;
            row.OnDownload += RowAppControllerBanner_OnDownload;
        }

        bannerWebViewTF?.Active = true;
        return false;
    }

    public bool HideBannerWebView()
    {
        bannerWebViewTF?.Active = false;
        return false;
    }

    private void RowAppControllerBanner_OnDownload() => ShowBannerWebView();

    private WebViewRowData? PickApp()
    {
        for (int i = 0; i < PICKS; i++)
        {
            WebViewRowData app = webViewRowDatas[Random.Shared.Next(webViewRowDatas.Count)];
            if (app.IsCorrectData())
                return app;
        }

        return null;
    }
}
