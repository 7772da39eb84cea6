/*
 * Sends one event to Firebase, AppsFlyer, Facebook analytics and Mixpanel, in that order. The
 * other overloads turn their arguments into a string dictionary and end in the first one, which
 * adds the device's details unless told not to. Exceptions are logged there and not passed on to
 * the caller.
 */
namespace com.Qyx.Wexa;

/// <summary>Hands every event to all services, with what is known of the device. An error stays here.</summary>
public class EventsManager : SingletonMono<EventsManager>
{
    public void LogEvent(string nameEvent, Dictionary<string, string> events, bool isAddInfoCountry = true, float? valueToSum = null)
    {
        Log.Message("@LOG EventsManager LogEvent nameEvent:" + nameEvent);
        try
        {
            // The details go into the caller's own dictionary, which is therefore changed after
            // the call.
            if (isAddInfoCountry)
                AddDevice(events);
            // An exception ends the round, so the services after the failing one don't get this
            // event.
            FirebaseManager.Instance.LogEvent(nameEvent, events);
            AppsFlyerManager.Instance.EventCustom(nameEvent, events);
            AnalyticManager.Instance.LogFacebookEvents(nameEvent, valueToSum, events);
            MixpanelManager.Instance.LogEvent(nameEvent, events);
        }
        catch (Exception e)
        {
            Log.Message("@LOG EventsManager LogEvent ex:" + e.Message);
        }
    }

    public void LogEvent(string nameEvent, string paramName, string paramValue, bool isAddInfoCountry = true, float? valueToSum = null) =>
        LogEvent(nameEvent, new Dictionary<string, string> { [paramName] = paramValue }, isAddInfoCountry, valueToSum);

    /// <summary>
    /// Null events become an empty dictionary, and a null value becomes an empty string.
    /// </summary>
    public void LogEvent(string nameEvent, Dictionary<string, object>? events, bool isAddInfoCountry = true, float? valueToSum = null) =>
        LogEvent(nameEvent, (events ?? []).ToDictionary(static entry => entry.Key, static entry => $"{entry.Value}"), isAddInfoCountry, valueToSum);

    public void LogEvent(string nameEvent, bool isAddInfoCountry = true, float? valueToSum = null) =>
        LogEvent(nameEvent, new Dictionary<string, string>(), isAddInfoCountry, valueToSum);

    private static void AddDevice(Dictionary<string, string> events)
    {
        // Without a core manager this throws before anything is sent; LogEvent catches it and logs
        // the message.
        ZelkIpComponent place = QyxCoreManager.Instance?.ipComponent ?? throw new InvalidOperationException("There is no core manager.");
        // Add throws on an existing key, so events must not already contain any of the six keys
        // used here.
        events.Add("country", place.country);
        events.Add("city", place.city);
        events.Add("deviceModel", place.deviceModel);
        events.Add("countryCode", place.countryCode);
        events.Add("os", Device.Platform);
        events.Add("version", BuildManager.GetVersion());
    }
}
