namespace com.Qyx.Wexa;

// Where the configuration comes from: the server, the copy kept of its last answer, or the text built in.
public partial class AdsManager
{
    private const string NameFileAdsInfo = "AdsInfo.txt";
    private const string KeyVersionAdsConfig = "VERSION_ADS_CONFIG";

    public string urlFileDataSetting = Library.Address("ads");
    public string? fileAdConfigDefault;

    private void QyxCoreManager_OnDownloadQyxConfigCompleted(QyxConfigData? configData, bool success)
    {
        if (configData?.urlConfigAds.Length > 0)
            urlFileDataSetting = configData.urlConfigAds;
        if (QyxCoreManager.Instance?.IsGetConfigOnline == false || configData == null)
            return;
        string dataLocal = SecretPreferences.GetString(NameFileAdsInfo);
        if (dataLocal.Length > 0 && configData.versionAds == SecretPreferences.GetInt(KeyVersionAdsConfig))
            Read(dataLocal);
        else
            FrameTasks.Run(ZelkMobileUtils.AsyncGetDataFromUrl(urlFileDataSetting, fileAdConfigDefault, text => Adopt(text, configData.versionAds, dataLocal)));
    }

    private void Adopt(string text, int version, string dataLocal)
    {
        if (text.Length > 0 && Read(text))
        {
            SecretPreferences.SetInt(KeyVersionAdsConfig, version);
            SecretPreferences.SetString(NameFileAdsInfo, text);
        }
        else if (text.Length == 0 && dataLocal.Length > 0)
        {
            Read(dataLocal);
        }
    }

    /// <summary>A text that cannot be read leaves the configuration as it is.</summary>
    private bool Read(string text) => Log.Guard(() => adConfigData = Records.Read<AdConfigData>(text) ?? throw new JsonException("The adverts' configuration is empty."));
}
