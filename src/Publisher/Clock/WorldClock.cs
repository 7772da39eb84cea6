/*
 * WorldClockReader fills this record from the service's JSON and parses currentDateTime, which
 * must match its worldClockFMT exactly.
 */
namespace com.Qyx.Wexa;

/// <summary>The answer of the world-clock service.</summary>
public class WorldClock
{
    public string currentDateTime = "";
    public string utcOffset = "";
    public string dayOfTheWeek = "";
    public string timeZoneName = "";
    public long currentFileTime;
    public string ordinalDate = "";
    public string serviceResponse = "";
}
