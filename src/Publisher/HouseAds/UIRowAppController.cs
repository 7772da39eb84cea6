using Engine.Widgets;

namespace com.Qyx.Wexa;

/// <summary>Shows one product with its icon, and leads to it.</summary>
public class UIRowAppController : Behaviour
{
    public event Action OnDownload = delegate { };

    public Image? backgroundApp, iconApp;
    public Label? textNameApp, textDescriptionApp;
    public Button? btnDownload;
    public WebViewRowData? data;

    public void SetupRowApp(WebViewRowData data)
    {
        this.data = data;
        if (data.wwwIconApp != null)
            iconApp?.Picture = data.wwwIconApp;
        textNameApp?.Text = data.offname;
        textDescriptionApp?.Text = data.description;
    }

    public void HandleBtnDownload_Click()
    {
        if (data != null)
            ZelkMobileUtils.OpenURL(data.link);
        OnDownload();
    }
}
