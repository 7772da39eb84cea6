/*
 * Keeps the Firebase state that callers can read and set, and answers their questions with fixed
 * values. The crash-report methods write to the log instead of contacting a service. Signing in
 * hangs on SocialManager's event, which OnEnableAuth and OnDisableAuth attach and detach.
 */
namespace com.Qyx.Wexa;

public enum ERemoteKey { ConfigScores = 0 }

public enum EAccoutLogin { None = 0, Email = 1, Facebook = 2 }

public class ZelkFirebaseInfo
{
    public bool _isEnableFirebase;
    public string _urldatabase = "";
    public string _androidAppId = "";
    public string _iosAppId = "";
}

/// <summary>Analytics, crash reports, messages and a database of one service, which is not connected.</summary>
public partial class FirebaseManager : SingletonMono<FirebaseManager>
{
    public string topic = "TestTopic";

    public Dictionary<string, object> RemoteConfigs { get; } = [];
    public bool IsGetRemoteConfigs { get; set; }
    public bool FirebaseInitialized { get; set; }
    public ZelkFirebaseInfo FirebaseInfo { get; set; } = new();

    /// <summary>
    /// Stores the text under the key "ConfigScores". The indexer replaces an existing entry, so
    /// repeated calls are harmless.
    /// </summary>
    public void SetDefaultRemoteConfig() => RemoteConfigs[nameof(ERemoteKey.ConfigScores)] = "1000, 1500, 2000";

    /// <summary>
    /// Gives an empty string for every key and doesn't look into RemoteConfigs.
    /// </summary>
    public string GetValueRemote(string key) => "";

    public bool IsSignIn() => false;

    /// <summary>
    /// Each call adds the handler once more, and OnDisableAuth removes one of them, so the calls
    /// must come in pairs.
    /// </summary>
    public void OnEnableAuth() => SocialManager.OnInitFacebookCompleted += SocialManager_OnInitFacebookCompleted;

    public void OnDisableAuth() => SocialManager.OnInitFacebookCompleted -= SocialManager_OnInitFacebookCompleted;

    // A login would be carried on from here.
    private void SocialManager_OnInitFacebookCompleted() => _ = SocialManager.Instance.IsLoginFacebook();

    /// <summary>Tests the crash report.</summary>
    public void ThrowUncaughtException()
    {
        // Logged first, because the next statement leaves the method.
        Log.Message("Causing a platform crash.");
        throw new InvalidOperationException("Uncaught exception created from UI.");
    }

    /// <summary>
    /// Only logs a fixed text; no exception is thrown or caught.
    /// </summary>
    public void LogCaughtException() => Log.Message("FirebaseManager.Crashlytic LogCaughtException Catching an logging an exception.");

    public void WriteCustomLog(string s) => Log.Message("Logging message to Crashlytics session: " + s);

    /// <summary>
    /// The key and its value are written to the log in plain text, as are the texts and identifiers
    /// given to the methods beside it.
    /// </summary>
    public void SetCustomKey(string key, string value) => Log.Message("Setting Crashlytics Custom Key: <" + key + " / " + value + ">");

    public void SetUserIdCrashlytic(string id) => Log.Message("Setting Crashlytics user identifier: " + id);
}
