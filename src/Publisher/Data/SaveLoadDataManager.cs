/*
 * Links a BaseDataController to FirebaseManager. While enabled, it saves the controller's
 * CheatComponent after each rewarded advert, and after a successful Facebook login it asks for the
 * stored one, which OnUserData takes over. Without a controller, LoadData and OnUserData do
 * nothing.
 */
namespace com.Qyx.Wexa;

/// <summary>Carries a player's record to the cloud database after a login. No database is connected, so it stays in memory.</summary>
public class SaveLoadDataManager : SingletonMono<SaveLoadDataManager>
{
    private const string REWARDS = "Rewards";

    public BaseDataController? DataController { get; set; }

    protected override void OnAwake()
    {
        // A controller assigned beforehand wins over the search. One assigned after this point
        // does not get its Init call from here.
        DataController ??= Library.Root.Stage?.Root.Find<BaseDataController>();
        DataController?.Init();
    }

    protected override void OnEnable()
    {
        AdsManager.OnRewardedAdCompleted += AdsManager_OnRewardedAdCompleted;
        FirebaseManager.OnLoginFacebookCompleted += FirebaseManager_OnLoginFacebookCompleted;
    }

    /// <summary>
    /// The events are static, so without this a disabled manager would still be called and kept in
    /// memory.
    /// </summary>
    protected override void OnDisable()
    {
        AdsManager.OnRewardedAdCompleted -= AdsManager_OnRewardedAdCompleted;
        FirebaseManager.OnLoginFacebookCompleted -= FirebaseManager_OnLoginFacebookCompleted;
    }

    /// <summary>
    /// Without a controller this writes the text "null", which Read later takes for no record.
    /// </summary>
    public void SaveDataReward() => SaveData(REWARDS, JsonConvert.SerializeObject(DataController?.CheatComponent));

    public void SaveData(string databaseName) => SaveData(databaseName, DataController?.GetData() ?? "");

    public void SaveData(string databaseName, string data) => FirebaseManager.Instance.SaveDatabase(databaseName, data);

    public void LoadData(string data) => DataController?.LoadData(data);

    /// <summary>
    /// The amount is not added here; the record is saved with the totals it already has.
    /// </summary>
    private void AdsManager_OnRewardedAdCompleted(ERewardedAdNetwork adNetwork, string type, double amount) => SaveDataReward();

    private void FirebaseManager_OnLoginFacebookCompleted(bool success, string error)
    {
        if (success)
            FirebaseManager.Instance.GetUserData(REWARDS, OnUserData);
    }

    /// <summary>Takes over the record that the database holds; one that cannot be read begins anew.</summary>
    public void OnUserData(bool ok, string? data)
    {
        if (DataController == null)
            return;
        if (ok && data != null && Read(data) is { } record)
        {
            DataController.CheatComponent = record;
            return;
        }

        // A failed request, null data and an unreadable text all end here: the fresh record
        // replaces the one in memory and is saved at once.
        DataController.CheatComponent = new ZelkCheatComponent();
        SaveDataReward();
    }

    private static ZelkCheatComponent? Read(string data)
    {
        try
        {
            return JsonConvert.DeserializeObject<ZelkCheatComponent>(data);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
