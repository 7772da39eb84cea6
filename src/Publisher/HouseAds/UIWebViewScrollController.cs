using Engine.Widgets;

namespace com.Qyx.Wexa;

/// <summary>A panel for the list of products. Who closes it three times gets a new list.</summary>
public class UIWebViewScrollController : Behaviour
{
    private const int CLICKS_FOR_NEW_LIST = 3;

    public Node? rowAppPrefab, rectContent, rectBackgroundViewport, rectFrontgroundViewport;
    public Button? btnClose;
    public int countClickBtnClose;

    public bool ShowWebViewScroll(List<WebViewRowData>? list)
    {
        if (list is not { Count: > 0 })
            return false;
        Node.Active = true;
        foreach (WebViewRowData app in list.Where(static app => app.IsCorrectData()))
            SpawnRowApp()?.SetupRowApp(app);
        return true;
    }

    public void HideWebViewScroll() => Node.Active = false;

    public Node? CreateRowAppController() => rowAppPrefab?.Copy(Node);

    public void HandleBtnClose_Click()
    {
        if (++countClickBtnClose == CLICKS_FOR_NEW_LIST)
        {
            countClickBtnClose = 0;
            AdsManager.Instance.LoadFileDataWebView();
        }

        HideWebViewScroll();
    }

    public UIRowAppController? SpawnRowApp() => null;
    public void DespawnRowApp(UIRowAppController row) { }
    public void DespawnAllRowApp() { }
}
