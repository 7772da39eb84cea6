/*
 * Sends analytics events for a logged-in player. On request SendPlayerEvent first has
 * FillCommonEventData add device data, lifetime counters from PlayerStats and balances from the
 * Simulator to the caller's own dictionary, then hands it to the backend. The answer is only
 * logged, so the caller learns neither of success nor of failure.
 */
using Engine.Host;

namespace SaveLoad;

public static partial class PlayfabManager
{
    /// <summary>Fire and forget: lost while not logged in.</summary>
    public static void SendPlayerEvent(string eventName, Dictionary<string, object> body, Simulator sim, bool fillCommonEventData)
    {
        if (!HaveLoggedIn())
            return;
        // Happens after the login check, so a lost event leaves the caller's dictionary unchanged.
        if (fillCommonEventData)
            FillCommonEventData(body, sim);
        Outside.Backend.WritePlayerEvent(eventName, body,
            () => Log.Message("Playfab: Sent player event successfully."),
            error => Log.Warning("Playfab: Error while sending player event: " + error.Message));
    }

    /// <summary>Makes the event a snapshot of the device and of the player's long-term state.</summary>
    public static void FillCommonEventData(Dictionary<string, object> body, Simulator sim)
    {
        // Add throws on a key that is already there, so the body must not use any of these names
        // itself, nor be filled twice, as by calling this and then sending with
        // fillCommonEventData.
        body.Add("device_model", Device.Model);
        body.Add("platform", Device.Platform);
        body.Add("os", Device.OperatingSystem);
        body.Add("life_time", (float)PlayerStats.lifeTime);
        body.Add("session_time", PlayerStats.GetSessionTime());
        body.Add("num_logins", PlayerStats.numLogins);
        body.Add("num_prestiges", sim.numPrestiges);
        body.Add("credit_current", sim.credits.GetAmount());
        body.Add("credit_spent", PlayerStats.spentCredits);
        body.Add("myth_current", sim.mythstones.GetAmount());
        body.Add("myth_spent", PlayerStats.spentMyth);
        body.Add("scrap_current", sim.scraps.GetAmount());
        body.Add("scrap_spent", PlayerStats.spentScraps);
        body.Add("token_current", sim.tokens.GetAmount());
        body.Add("token_spent", PlayerStats.spentTokens);
        body.Add("aeon_spent", PlayerStats.spentAeons);
        body.Add("tot_artifact_quality", sim.GetArtifactTotalQuality());
        body.Add("standard_max_stage_reached", sim.GetStandardMaxStageReached());
        body.Add("num_completed_time_challenges", sim.GetNumTimeChallengesComplete());
        // A copy keeps the event a snapshot: purchases counted later change the original
        // dictionary, not this one.
        body.Add("merchant_items_bought", new Dictionary<string, int>(PlayerStats.numUsedMerchantItems));
        body.Add("num_addragon_catch", PlayerStats.numAdDragonCatch);
        body.Add("num_addragon_miss", PlayerStats.numAdDragonMiss);
        body.Add("num_ad_accept", PlayerStats.numAdAccept);
        body.Add("num_ad_cancel", PlayerStats.numAdCancel);
        body.Add("num_tot_tap", PlayerStats.numTotTap);
    }
}
