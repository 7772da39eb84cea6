namespace com.Qyx.Wexa;

/// <summary>The product's pages on the web, letters to its support, and pictures to share.</summary>
public partial class SocialManager : SingletonMono<SocialManager>
{
    private const string KeyVersionSocialConfig = "VersionSocialConfig";
    private const string NameFileSocialConfig = "SocialInfo.txt";

    public string urlConfigSocial = Library.Address("social");
    public string? textConfigDefault;
    public QyxSocialSettingInfo socialSettingInfo = new();

    protected override void OnAwake() => QyxCoreManager.OnDownloadQyxConfigCompleted += QyxCoreManager_OnDownloadQyxConfigCompleted;

    protected override void OnDestroy() => QyxCoreManager.OnDownloadQyxConfigCompleted -= QyxCoreManager_OnDownloadQyxConfigCompleted;

    // The settings are fetched anew only when their version has changed.
    private void QyxCoreManager_OnDownloadQyxConfigCompleted(QyxConfigData config, bool success)
    {
        if (QyxCoreManager.Instance?.IsGetConfigOnline == false)
            return;
        if (config.urlSocial.Length > 0)
            urlConfigSocial = config.urlSocial;
        string stored = SecretPreferences.GetString(NameFileSocialConfig);
        if (stored.Length > 0 && config.versionSocial == SecretPreferences.GetInt(KeyVersionSocialConfig))
            Read(stored);
        else
            FrameTasks.Run(ZelkMobileUtils.AsyncGetDataFromUrl(urlConfigSocial, textConfigDefault, text => Adopt(text, config.versionSocial)));
    }

    private void Adopt(string text, int version)
    {
        if (text.Length > 0)
        {
            Read(text);
            SecretPreferences.SetInt(KeyVersionSocialConfig, version);
            SecretPreferences.SetString(NameFileSocialConfig, text);
        }

        InitFacebook();
        InitGameServices();
    }

    private void Read(string text) => socialSettingInfo = Records.Read<QyxSocialSettingInfo>(text) ?? socialSettingInfo;

    /// <summary>Notes an achievement that was reached. No platform hears of it.</summary>
    public void CheckUnlockAchievement(string id, int valueCurrent, int valueUnlock)
    {
        if (valueCurrent >= valueUnlock && !SecretPreferences.GetBool(id))
            SecretPreferences.SetBool(id, true);
    }

    public IEnumerator IEWaitForSeconds(float seconds, Action? callBack)
    {
        yield return Wait.Seconds(seconds);
        callBack?.Invoke();
    }
}
