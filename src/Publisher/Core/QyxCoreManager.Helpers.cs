/*
 * Gives QyxCoreManager its toasts, its rating panel and the means to add other managers. Toasts
 * run as a timed routine on FrameTasks, so Toast does not wait for the popup to close, while each
 * Add method goes through AddManager.
 */
namespace com.Qyx.Wexa;

// Small things that other managers and buttons ask for.
public partial class QyxCoreManager
{
    private const float SHORT_TOAST = 2f;
    private const float LONG_TOAST = 4f;

    public void Toast(string message) => Toast(message, true);

    public void Toast(string message, bool shortDuration) => FrameTasks.Run(IEShowToast(message, shortDuration));

    public IEnumerator IEShowToast(string message, bool shortDuration)
    {
        toastText?.Text = message;
        toastPopup?.Active = true;
        // The popup stays up for 2 seconds, or 4 for a long toast.
        yield return Wait.Seconds(shortDuration ? SHORT_TOAST : LONG_TOAST);
        toastPopup?.Active = false;
    }

    public void ShowRateUsPanel() => rateUsPanel?.ShowPanel();

    public void CaptureScreen() { }

    public void AddAdsManager() => AddManager<AdsManager>();

    public void AddSocialManager() => AddManager<SocialManager>();

    public void AddBuildManager() => AddManager<BuildManager>();

    public void AddShephertzManager() => AddManager<ShephertzManager>();

    public void AddPlayFabManager() => AddManager<PlayFabManager>();

    private void AddManager<T>() where T : Behaviour, new()
    {
        // Adds nothing when one is found, so calling an Add method again is harmless.
        if (Find<T>() == null)
            Node.Add(new Node(typeof(T).Name) { Behaviours = { new T() } });
    }
}
