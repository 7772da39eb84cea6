/*
 * Starts the library. Initialization, which the base class calls only for the copy that registers,
 * launches two routines on FrameTasks: one fills ipComponent from the geolocation service, the
 * other obtains the settings text. That text passes through OnConfigText to Announce, which raises
 * OnDownloadQyxConfigCompleted and then lets SetupCore apply the settings. The event comes once
 * per start, so whoever subscribes later must read ConfigData instead.
 */
using Engine.Widgets;

namespace com.Qyx.Wexa;

/// <summary>The root of the library: fetches its settings once, tells the other managers, and applies what concerns the whole program.</summary>
public partial class QyxCoreManager : SingletonMonoDontDestroy<QyxCoreManager>
{
    private const float PAUSE_BEFORE_CONFIG = 1f;

    /// <summary>The settings, and whether they came from the fetch.</summary>
    public static event Action<QyxConfigData, bool> OnDownloadQyxConfigCompleted = delegate { };

    /// <summary>Fetch the settings from <see cref="urlConfig"/>; otherwise <see cref="configData"/> holds.</summary>
    public bool IsGetConfigOnline = true;

    /// <summary>For phones; a window's program runs on.</summary>
    public bool isRunInBackground = true;

    /// <summary>
    /// Read from the settings once, when this object is made; a later change there is not seen.
    /// When empty, no request is made and textConfigDefault is used.
    /// </summary>
    public string urlConfig = Library.Address("config");

    /// <summary>Built-in settings for when the fetch gives nothing.</summary>
    public string? textConfigDefault;

    public QyxConfigData configData = new();
    public QyxEResolutionDevice resolutionDevice;
    public Label? versionText;
    public Node? toastPopup;
    public Label? toastText;
    public RateUsPanel? rateUsPanel;

    /// <summary>Holds the place of a banner.</summary>
    public Node? AdsBannerShape;

    public ZelkIpComponent ipComponent = new();

    public QyxConfigData ConfigData => configData;

    public QyxEResolutionDevice ResolutionDevice => resolutionDevice;

    protected override void Initialization()
    {
        FrameTasks.Run(IERequestToIpAPI());
        resolutionDevice = Classify(Screen.Width, Screen.Height);
        toastPopup?.Active = false;
        rateUsPanel?.HidePanel();
        FrameTasks.Run(AsyncDownloadQyxConfig());
        AdsBannerShape?.Active = false;
    }

    private IEnumerator IERequestToIpAPI()
    {
        Task<WebAnswer> request = Web.Get(Library.Address("geolocation"));
        yield return Wait.For(request);
        // After a failure ipComponent keeps its "None" texts, the device fields included.
        if (!request.Result.IsGood)
            yield break;
        Log.Message("@LOG IERequestToIpAPI info:" + request.Result.Text);
        ipComponent = Records.Read<ZelkIpComponent>(request.Result.Text) ?? ipComponent;
        // Set after the read, because the read replaces the whole object and these two fields are
        // left out of the JSON.
        ipComponent.deviceUniqueIdentifier = Library.DeviceIdentifier;
        ipComponent.deviceModel = Device.Model;
    }

    /// <summary>Known by the ratio of its sides alone.</summary>
    public static QyxEResolutionDevice Classify(int width, int height)
    {
        // Integer division drops the fraction: 1125 x 2436 gives 461 and 828 x 1792 gives 462.
        // Different screens can share a ratio, so 1242 x 2688 also gives 462 and counts as
        // iPhoneXR. Only upright sizes match; 2436 x 1125 gives 2165 and thus None. The height
        // must not be 0.
        int ratio = width * 1000 / height;
        Log.Message("ration: " + ratio + "/wScreen:" + width + "/hScreen: " + height);
        return ratio switch
        {
            461 => QyxEResolutionDevice.iPhoneX_1125_2436,
            462 => QyxEResolutionDevice.iPhoneXR_828_1792,
            562 => QyxEResolutionDevice.iPhone7_Plus_5_5_1242_2208,
            563 => QyxEResolutionDevice.Resolution_640_1136,
            600 => QyxEResolutionDevice.Resolution_480_800,
            625 => QyxEResolutionDevice.Resolution_800_1280,
            749 => QyxEResolutionDevice.iPadPro_12_9_2048_2732,
            _ => QyxEResolutionDevice.None,
        };
    }

    /// <summary>
    /// With IsGetConfigOnline off, textConfigDefault is not consulted either: configData is
    /// announced as it stands.
    /// </summary>
    private IEnumerator AsyncDownloadQyxConfig()
    {
        yield return Wait.Seconds(PAUSE_BEFORE_CONFIG);
        Log.Message("AsyncDownloadQyxConfig url: " + urlConfig);
        versionText?.Text = BuildManager.GetVersion();
        if (IsGetConfigOnline)
            yield return ZelkMobileUtils.AsyncGetDataFromUrl(urlConfig, textConfigDefault, OnConfigText);
        else
            Announce(false);
    }

    private void OnConfigText(string text)
    {
        // The read makes a new object, so a field missing from the text takes the class's standard
        // value, not the one configData had before. The text "null" leaves configData alone.
        if (text.Length > 0)
            configData = Records.Read<QyxConfigData>(text) ?? configData;
        // Also true for textConfigDefault, which arrives here in place of an empty answer; false
        // means that neither gave a text.
        Announce(text.Length > 0);
    }

    private void Announce(bool isFetched)
    {
        // Listeners run first and get the same object that SetupCore reads next, so what they
        // change in it still takes effect.
        OnDownloadQyxConfigCompleted(configData, isFetched);
        SetupCore();
    }

    private void SetupCore()
    {
        Log.IsEnabled = configData.IsDebug;
        versionText?.Active = configData.IsShowTextVersion;
        // Without frames the program would end.
        if (configData.TargetFrameRate > 0)
            Screen.TargetFrameRate = configData.TargetFrameRate;
        // When off, the sleep timeout is left as it was, not set back.
        if (configData.IsNeverSleep)
            Screen.SleepTimeout = Screen.NEVER_SLEEP;
    }
}
