/*
 * Gives callers of several outside services the types and methods they compile against, with
 * bodies that do nothing. A call returns at once, raises no event and reports no result. The one
 * method that does more than that forwards to an overload that is itself empty.
 */
namespace com.Qyx.Wexa;

// Services that are not connected. Their callers find the operations; nothing leaves the program.

public class AppsFlyerManager : SingletonMono<AppsFlyerManager>
{
    public string _appKey = "";
    public string _appIosId = "";
    public bool _isDebug;
    public bool tokenSent;

    /// <summary>
    /// Payloads are neither read nor kept, here and in the methods below.
    /// </summary>
    public void EventMeasureUninstalls(byte[] token) { }
    public void EventAFPurchase(Dictionary<string, string> purchaseEvent) { }
    public void EventCancelPurchase(Dictionary<string, string> purchaseEvent) { }
    public void EventCustom(string eventName, Dictionary<string, string> events) { }
}

public class AnalyticManager : SingletonMono<AnalyticManager>
{
    /// <summary>
    /// Both overloads are needed, because a Dictionary of string values cannot be passed where one
    /// of object values is expected. EventsManager uses the string one.
    /// </summary>
    public void LogFacebookEvents(string appEventName, float? valueToSum, Dictionary<string, object> parameters) { }
    public void LogFacebookEvents(string appEventName, float? valueToSum, Dictionary<string, string> parameters) { }
    public void LoginEvent() { }
    public void CustomeEvent(string customEventName, Dictionary<string, object> eventData) { }
}

public class MixpanelManager : SingletonMono<MixpanelManager>
{
    public void LogEvent(string nameEvent) { }
    /// <summary>
    /// Wraps the pair in a dictionary so that a single overload would have to do the sending.
    /// </summary>
    public void LogEvent(string nameEvent, string paramName, string paramValue) => LogEvent(nameEvent, new Dictionary<string, string> { [paramName] = paramValue });
    public void LogEvent(string nameEvent, Dictionary<string, string> events) { }
}

public class OneSignalManager : SingletonMono<OneSignalManager>
{
    /// <summary>
    /// Plain text that no method of this class reads.
    /// </summary>
    public string oneSignalID = "oneSignalID";
    public string oneSignalProjectNumber = "oneSignalProjectNumber";

    public void InitOneSignal() { }
}

/// <summary>Not the game's own backend client.</summary>
public class PlayFabManager : ManualSingletonMono<PlayFabManager>
{
    public bool EnablePlayFab;

    /// <summary>
    /// The override has no steps, so nothing is prepared before the other methods are called.
    /// </summary>
    protected override void Initialization() { }
    public void LoginWithFacebook() { }
    public void LoginWithFacebook(string tokenString) { }
    public void SetUserData(Dictionary<string, string> data) { }
    public void GetUserData() { }
}

public class ShephertzManager : ManualSingletonMono<ShephertzManager>
{
    /// <summary>
    /// Does nothing, as in PlayFabManager.
    /// </summary>
    protected override void Initialization() { }
}

public class ShephertzErrors;

/// <summary>
/// The values are set explicitly, so a received number can be cast to its name: 1401 becomes
/// UNAUTHORIZED. Zero has no name, so a default value matches no member.
/// </summary>
public enum ShephertzErrorCode { BAD_REQUEST = 1400, UNAUTHORIZED = 1401, INTERNAL_SERVER_ERROR = 1500, NOT_FOUND_1 = 3800, NOT_FOUND_2 = 3802 }
