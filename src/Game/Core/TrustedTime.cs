namespace Core;

/// <summary>
/// The wall clock of everything that pays by time. It takes its time from the server and runs on with
/// the frames; until the server has answered it is not ready.
/// </summary>
public static class TrustedTime
{
    public static DateTime time = DateTime.MaxValue;
    public static bool IsReady() => time != DateTime.MaxValue;
    public static void CancelReady() => time = DateTime.MaxValue;
    public static void Init(DateTime newTime) => time = newTime;
    public static void Refresh() => throw new NotImplementedException();
    public static void Increment(double dt) => throw new NotImplementedException();
    public static DateTime Get() => IsReady() ? time : throw new InvalidOperationException("Check yoself befo yo reck yoself!");
    public static bool IsCalenderEventAvailable(DateTime lastBoughtTime, int numDays) => throw new NotImplementedException();
    public static bool IsCalenderEventAvailable(DateTime lastBoughtTime, DateTime now, int numDays) => throw new NotImplementedException();
}
