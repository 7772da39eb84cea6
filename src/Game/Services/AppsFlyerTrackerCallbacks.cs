using System.Globalization;
using Engine.Host;

namespace Services;

/// <summary>Tells the other attribution service about progress and purchases, and logs what it answers.</summary>
public class AppsFlyerTrackerCallbacks
{
    public const string APP_ID_GPLAY = "com.tarrowin.varnholt";

    private const string SERVICE = "appsflyer";
    private const string LOG_NAME = "AppsFlyerTrackerCallbacks:: got ";

    public static AppsFlyerTrackerCallbacks? instance;

    public void StartUp()
    {
        instance = this;
        Outside.Attribution?.Start(SERVICE, Outside.Settings.Get(SERVICE + ".key", ""), APP_ID_GPLAY);
    }

    public void CallConversionData() => Outside.Attribution?.AskOrigin(SERVICE, origin =>
    {
        if (origin == null)
            didReceiveConversionDataWithError("unknown");
        else
            didReceiveConversionData(origin);
    });

    public void TrackAdWatchedEventData(bool isAdCapped) =>
        TrackEventData("ad_watched", new() { ["is_ad_capped"] = isAdCapped });

    public void TrackIAPEventData(float revenue, string currency) => TrackEventData("af_purchase", new()
    {
        ["af_currency"] = currency,
        ["af_revenue"] = revenue.ToString("F2", CultureInfo.InvariantCulture),
        ["af_quantity"] = 1
    });

    public void TrackTutorialEventData(string contentId)
    {
        TrackEventData("af_tutorial_completion", new() { ["af_success"] = true, ["af_content_id"] = "tutorial_" + contentId });
        TrackEventData("ftx_" + contentId, []);
    }

    public void TrackEventData(string eventName, Dictionary<string, object> body) =>
        Outside.Attribution?.Track(SERVICE, eventName, body.ToDictionary(pair => pair.Key, pair => Convert.ToString(pair.Value, CultureInfo.InvariantCulture) ?? ""));

    public void didReceiveConversionData(string conversionData) => Log.Message(LOG_NAME + "conversion data = " + conversionData);

    public void didReceiveConversionDataWithError(string error) => Log.Message(LOG_NAME + "conversion data error = " + error);

    public void didFinishValidateReceipt(string validateResult) => Log.Message(LOG_NAME + "didFinishValidateReceipt  = " + validateResult);

    public void didFinishValidateReceiptWithError(string error) => Log.Message(LOG_NAME + "idFinishValidateReceiptWithError error = " + error);

    public void onAppOpenAttribution(string validateResult) => Log.Message(LOG_NAME + "onAppOpenAttribution  = " + validateResult);

    public void onAppOpenAttributionFailure(string error) => Log.Message(LOG_NAME + "onAppOpenAttributionFailure error = " + error);

    public void onInAppBillingSuccess() => Log.Message(LOG_NAME + "onInAppBillingSuccess succcess");

    public void onInAppBillingFailure(string error) => Log.Message(LOG_NAME + "onInAppBillingFailure error = " + error);
}
