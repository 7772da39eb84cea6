namespace Core;

public static partial class GameMath
{
    public enum NotationStyle { CLASSIC = 0, SCIENTIFIC = 1 }
    public enum VersionComparisonResult { EQUAL = 0, OLD = 1, NEW = 2, NON_COMPARABLE = 3 }
    public const double SCIENTIFIC_NOTATION_THRESHOLD = 1000;
    public static NotationStyle NOTATION_STYLE = NotationStyle.CLASSIC;
    public static void InitStrings() => throw new NotImplementedException();
    public static string GetDoubleString(double x) => throw new NotImplementedException();
    public static string GetFlooredDoubleString(double x) => throw new NotImplementedException();
    public static string GetDetailedNumberString(float x) => throw new NotImplementedException();
    public static string GetDetailedNumberString(double x) => throw new NotImplementedException();
    public static string GetPercentString(float number, bool round) => throw new NotImplementedException();
    public static string GetPercentString(double number, bool round) => throw new NotImplementedException();
    public static string GetTimeString(float timeInSeconds) => throw new NotImplementedException();
    public static string GetTimeString(double timeInSeconds) => throw new NotImplementedException();
    public static string GetTimeString(TimeSpan time) => throw new NotImplementedException();
    public static string GetLocalizedTimeString(TimeSpan time) => throw new NotImplementedException();
    public static string GetTimeLessDetailedString(double timeInSeconds, bool capsOn) => throw new NotImplementedException();
    public static string GetTimeDetailedString(double timeInSeconds, bool capsOn) => throw new NotImplementedException();
    public static string GetTimeInSecondsString(float timeInSeconds) => throw new NotImplementedException();
    public static string GetTimeInMilliSecondsString(float timeInSeconds) => throw new NotImplementedException();
    public static VersionComparisonResult CompareVersions(string current, string toCompare) => throw new NotImplementedException();
    public static string ClearUrl(string url) => throw new NotImplementedException();
}
