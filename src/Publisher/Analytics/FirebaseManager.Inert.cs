/*
 * Supplies the Firebase operations as empty methods, next to a list of event names. The other part
 * of FirebaseManager holds the state and the few methods with a body. Calls made here return at
 * once, change nothing and leave their callbacks uncalled.
 */
namespace com.Qyx.Wexa;

/// <summary>
/// Values count up from 0 in the order written: EventPostScore is 0 and EventLogin is 1. Inserting
/// a name in the middle shifts those after it, which matters wherever the numbers are stored.
/// </summary>
public enum EFirebaseEventAnalytic
{
    EventPostScore, EventLogin, EventLevelUp, EventJoinGroup, ParameterAffiliation, EventEcommercePurchase, EventPresentOffer,
    EventEarnVirtualCurrency, EventCampaignDetails, EventBeginCheckout, EventAppOpen, EventAddToWishlist, EventAddToCart, EventAddPaymentInfo,
    EventCheckoutProgress, EventPurchaseRefund, EventGenerateLead, EventSearch, EventRemoveFromCart, EventLevelEnd, EventLevelStart,
    EventViewSearchResults, EventViewItemList, EventViewItem, EventUnlockAchievement, ParameterAchievementId, EventTutorialBegin,
    EventSpendVirtualCurrency, EventSignUp, EventShare, EventSetCheckoutOption, EventSelectContent, EventTutorialComplete,
}

// What the service would do.
public partial class FirebaseManager
{
    /// <summary>
    /// The empty delegate means that the event is never null when raised.
    /// </summary>
    public static event Action<bool, string> OnLoginFacebookCompleted = delegate { };
    public static event Action<bool> OnLogoutFacebookCompleted = delegate { };

    public void InitializeFirebase() { }
    public void InitializeAnalytics() { }
    public void LogEvent(string name) { }
    public void LogEvent(string name, string parameterName, string parameterValue) { }
    /// <summary>
    /// The compiler chooses by the type of the value: 5 goes here, 5L to the long overload, and a
    /// float to the double one.
    /// </summary>
    public void LogEvent(string name, string parameterName, int parameterValue) { }
    public void LogEvent(string name, string parameterName, long parameterValue) { }
    public void LogEvent(string name, string parameterName, double parameterValue) { }
    /// <summary>
    /// EventsManager calls this overload. The one for object values cannot take its place, since
    /// dictionaries of different value types don't convert.
    /// </summary>
    public void LogEvent(string nameEvent, Dictionary<string, string> values) { }
    public void LogEvent(string nameEvent, Dictionary<string, object> values) { }
    public void LogEventWithInfoCountry(string name, Dictionary<string, string> values) { }
    public void AnalyticsLogin() { }
    public void AnalyticsAppOpen() { }
    public void AnalyticsLevelStart(int level) { }
    public void AnalyticsLevelEnd(int level) { }
    public void AnalyticOpenScene(string sceneName) { }
    public void AnalyticsScore(int score) { }
    public void AnalyticsLevelUp(int level, string parameterCharacter) { }
    public void ResetAnalyticsData() { }
    public void InitializeAuth() { }
    public void SignInWithFacebook(string accessToken, bool callDelegate = true) { }
    public void LogoutWithFacebook() { }
    public void InitializeCrashlytics() { }
    public void InitializeMessaging() { }
    public void ToggleTokenOnInit() { }
    public void InitializeRemote() { }
    /// <summary>
    /// The task is not awaited or looked at, so a failure in it goes unnoticed here.
    /// </summary>
    public void FetchComplete(Task fetchTask) { }
    public void MergeAllKeys() { }
    public void SaveDatabase(string databaseName, string json) { }
    /// <summary>
    /// The callback is not invoked, so a caller must not make its next step depend on it.
    /// </summary>
    public void SaveDatabase(string databaseName, string json, Action<bool> callBack) { }
    /// <summary>
    /// No answer comes, neither a success nor a failure; the same goes for the overload with a uid.
    /// </summary>
    public void GetUserData(string databaseName, Action<bool, string?> callBack) { }
    public void GetUserData(string databaseName, string uid, Action<bool, string?> callBack) { }
}
