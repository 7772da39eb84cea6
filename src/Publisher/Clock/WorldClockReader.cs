using System.Globalization;

namespace com.Qyx.Wexa;

/// <summary>Asks a web service for the time, so that a daily reward doesn't depend on the device's clock.</summary>
public class WorldClockReader
{
    public string worldClockUrl = Library.Address("world-clock");
    public string worldClockFMT = "yyyy-MM-dd'T'HH:mmzzz";

    /// <summary>Otherwise the device's clock counts.</summary>
    public bool useWorldClockApi = true;

    public WorldClock? worldClock;
    public string? errorMessage;

    /// <summary>All tries failed.</summary>
    public bool isErrorConnect;

    public DateTime now;
    public int maxRetries = 3;

    /// <summary>Tries beyond the first.</summary>
    public int connectrionRetries;

    /// <summary><see cref="now"/> holds.</summary>
    public bool isInitialized;

    /// <summary>How a failed try is told.</summary>
    public Action<string> logFailure = Log.Error;

    public IEnumerator InitializeDate()
    {
        isErrorConnect = false;
        if (!useWorldClockApi)
        {
            now = DateTime.Now;
            isInitialized = true;
            yield break;
        }

        Task<WebAnswer> request = Web.Get(worldClockUrl);
        yield return Wait.For(request);
        string error = request.Result.IsGood ? Read(request.Result.Text) : request.Result.Error;
        if (error.Length == 0)
            yield break;
        if (connectrionRetries < maxRetries)
        {
            connectrionRetries++;
            logFailure("Error Loading World Clock. Retrying connection " + connectrionRetries);
            yield return InitializeDate();
        }
        else
        {
            isErrorConnect = true;
            errorMessage = error;
            logFailure("Error Loading World Clock:" + errorMessage);
        }
    }

    /// <summary>Takes over the time. Gives the reason why an answer cannot be used.</summary>
    private string Read(string text)
    {
        try
        {
            worldClock = Records.Read<WorldClock>(text) ?? new WorldClock();
            // The service tells minutes only.
            now = DateTimeOffset.ParseExact(worldClock.currentDateTime, worldClockFMT, CultureInfo.InvariantCulture).DateTime.AddSeconds(DateTime.Now.Second);
        }
        catch (Exception e) when (e is JsonException or FormatException)
        {
            return e.Message;
        }

        Log.Message($"World Clock Time: {now.Year:D4}/{now.Month:D2}/{now.Day:D2} {now.Hour:D2}:{now.Minute:D2}:{now.Second:D2}");
        isInitialized = true;
        return "";
    }
}
