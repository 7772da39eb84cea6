namespace Services;

/// <summary>Tells one of the two attribution services about milestones of the player. Nothing is read back.</summary>
public static class AdjustTracker
{
    private const string SERVICE = "adjust";

    // The service knows the kinds of events by these tokens.
    public static readonly string ad_event = GetToken(nameof(ad_event), "adevnt");
    public static readonly string app_launch = GetToken(nameof(app_launch), "applch");
    public static readonly string custom_event = GetToken(nameof(custom_event), "custom");
    public static readonly string iap_buy = GetToken(nameof(iap_buy), "iapbuy");
    public static readonly string level_progress = GetToken(nameof(level_progress), "lvlprg");
    public static readonly string tutorial_complete = GetToken(nameof(tutorial_complete), "tutend");

    public static void TrackAppLaunch(bool isFirstLaunch) =>
        Track(app_launch, new() { ["is_first_launch"] = isFirstLaunch.ToString() });

    public static void TrackAdWatchedEventData(bool isCapped, string state) => Track(ad_event, new()
    {
        ["ad_type"] = "RewardedVideo",
        ["ad_location"] = isCapped ? "FreeCappedShopGem" : "AdDragon",
        ["evtname_sub"] = state
    });

    public static void TrackLevelProgress(int prestige, int maxStageReached) =>
        Track(level_progress, new() { ["current_level"] = "Prestige: " + prestige + " Level: " + maxStageReached });

    public static void TrackTutorialCompleted() => Track(tutorial_complete, []);

    public static void TrackCustomEvent(Dictionary<string, string> keyValuePairs) => Track(custom_event, keyValuePairs);

    private static void Track(string token, Dictionary<string, string> values) => Outside.Attribution?.Track(SERVICE, token, values);

    private static string GetToken(string kind, string standard) => Outside.Settings.Get(SERVICE + "." + kind, standard);
}
