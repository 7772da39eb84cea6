namespace Core;

/// <summary>
/// The wall clock of everything that pays by time. It takes its time from the server and runs on with
/// the frames; until the server has answered it is not ready.
/// </summary>
public static class TrustedTime
{
    private static readonly DateTime NOT_READY = DateTime.MaxValue;

    public static DateTime time = NOT_READY;

    public static bool IsReady() => time != NOT_READY;

    public static void CancelReady() => time = NOT_READY;

    public static void Init(DateTime newTime) => time = newTime;

    public static void Refresh()
    {
        CancelReady();
        PlayfabManager.GetTime((isSuccess, serverTime) =>
        {
            if (isSuccess)
                time = serverTime;
        });
    }

    public static void Increment(double dt)
    {
        if (IsReady())
            time = time.AddSeconds(dt);
    }

    public static DateTime Get() => IsReady() ? time : throw new InvalidOperationException("Check yoself befo yo reck yoself!");

    /// <summary>Whether the last purchase lies before the midnight that began the day, <paramref name="numDays"/> days counted.</summary>
    public static bool IsCalenderEventAvailable(DateTime lastBoughtTime, int numDays) =>
        IsReady() && IsCalenderEventAvailable(lastBoughtTime, time, numDays);

    public static bool IsCalenderEventAvailable(DateTime lastBoughtTime, DateTime now, int numDays) =>
        lastBoughtTime < now.Date.AddDays(1 - numDays);
}
