using System.Globalization;
using Engine.Host;

namespace SaveLoad;

public static partial class PlayfabManager
{
    /// <summary>Fire and forget: lost while not logged in.</summary>
    public static void SendUserStatistics(Dictionary<string, int> statistics)
    {
        if (!HaveLoggedIn())
            return;
        Outside.Backend.UpdatePlayerStatistics(statistics,
            () => Log.Message("Playfab: Sent statistics."),
            error => Log.Warning("Playfab: Error setting user statistics: " + error.Message));
    }

    /// <summary>The server's time. Whoever asks while a request runs shares its answer.</summary>
    public static void GetTime(Action<bool, DateTime> callback)
    {
        timeRequests.Add(callback);
        if (isFetchingTime)
            return;
        isFetchingTime = true;
        WhenLoggedIn("GetTime", () => Outside.Backend.GetServerTime(time =>
        {
            Log.Message("Playfab: Got time: " + time.ToString("D", CultureInfo.InvariantCulture) + " | " + time.ToString("T", CultureInfo.InvariantCulture));
            TriggerTimeRequests(true, time);
        }, error =>
        {
            Log.Warning("Playfab: Error while getting time Try#2: " + error.Message);
            TriggerTimeRequests(false, DateTime.MinValue);
        }), () => TriggerTimeRequests(false, DateTime.MinValue));
    }

    /// <summary>Makes sure before a purchase that what is bought can be kept.</summary>
    public static void PrepareForIap(Action<bool> callback)
    {
        if (HaveLoggedIn())
        {
            AskPlayerData((isSuccess, _, _) =>
            {
                // The game that came with the answer may be another installation's longer one: what is bought belongs there.
                knownCloudSave = null;
                checkForPlayfabData = true;
                callback(isSuccess);
            });
            return;
        }
        Log.Message("Store manager is Authenticating");
        LogInAgain(() => callback(HaveLoggedIn()));
    }

    private static void TriggerTimeRequests(bool isSuccess, DateTime dateTime)
    {
        // A callback may ask again, and that is a new request.
        Action<bool, DateTime>[] waiting = [.. timeRequests];
        timeRequests.Clear();
        isFetchingTime = false;
        foreach (Action<bool, DateTime> callback in waiting)
            Log.Guard(() => callback(isSuccess, dateTime));
    }
}
