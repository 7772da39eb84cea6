using System.Globalization;
using Engine.Drawing;

namespace Core;

// How the game writes amounts, percentages and times.
public static partial class GameMath
{
    public enum NotationStyle
    {
        CLASSIC = 0,
        SCIENTIFIC = 1,
    }

    public enum VersionComparisonResult
    {
        EQUAL = 0,
        OLD = 1,
        NEW = 2,
        NON_COMPARABLE = 3,
    }

    public const double SCIENTIFIC_NOTATION_THRESHOLD = 1000;

    public static NotationStyle NOTATION_STYLE = NotationStyle.CLASSIC;

    private static readonly CultureInfo invariant = CultureInfo.InvariantCulture;

    // Index i stands for a factor of 1000 to the i. Filled at first use, when the texts are loaded.
    private static string[]? numberSuffixes;

    /// <summary>Reads the suffixes that the language decides; called after it has changed.</summary>
    public static void InitStrings()
    {
        string[] suffixes = numberSuffixes ??= BuildSuffixes();
        suffixes[1] = LM.Get("NUMBER_K");
        suffixes[2] = LM.Get("NUMBER_M");
        suffixes[3] = LM.Get("NUMBER_B");
        suffixes[4] = LM.Get("NUMBER_T");
    }

    private static string[] BuildSuffixes()
    {
        string[] suffixes = new string[110];
        suffixes[0] = "";
        for (int i = 0; i < 26; i++)
        {
            char letter = (char)('A' + i);
            suffixes[5 + i] = new string(letter, 2);
            suffixes[31 + i] = new string(letter, 3);
            suffixes[57 + i] = letter + "4";
            suffixes[83 + i] = letter + "5";
        }

        suffixes[109] = "e327";
        return suffixes;
    }

    public static string GetDoubleString(double x)
    {
        if (double.IsInfinity(x))
            return "INF";
        if (double.IsNaN(x))
            return "NaN";
        if (x <= 0)
            return x > -1 ? "0" : "-" + GetDoubleString(-x);
        if (x < SCIENTIFIC_NOTATION_THRESHOLD)
            return x.ToString("F0", invariant);
        return NOTATION_STYLE switch
        {
            NotationStyle.CLASSIC => ClassicNotation(x),
            NotationStyle.SCIENTIFIC => ScientificNotation(x),
            _ => throw new ArgumentException(NOTATION_STYLE.ToString()),
        };
    }

    private static string ClassicNotation(double x)
    {
        if (numberSuffixes == null)
            InitStrings();
        int i = 0;
        while (x >= 1000)
        {
            x /= 1000;
            i++;
        }

        return x.ToString(x >= 100 ? "F0" : x >= 10 ? "F1" : "F2", invariant) + numberSuffixes![i];
    }

    private static string ScientificNotation(double x)
    {
        int exponent = FloorOfLog10(x);
        for (int i = 0; i < exponent; i++)
            x /= 10;
        return x.ToString("F2", invariant) + "E" + exponent.ToString(invariant);
    }

    // The logarithm is cut to single precision first: 999.9999... of any power of ten counts as the next one.
    private static int FloorOfLog10(double x) => (int)MathF.Floor((float)Math.Log10(x));

    /// <summary>As <see cref="GetDoubleString"/>, but never more than the amount: three digits, cut.</summary>
    public static string GetFlooredDoubleString(double x)
    {
        if (!(x >= SCIENTIFIC_NOTATION_THRESHOLD) || double.IsInfinity(x))
            return GetDoubleString(x);
        double p = Math.Pow(10, FloorOfLog10(x) - 2);
        return GetDoubleString(p * Math.Floor(x / p));
    }

    public static string GetDetailedNumberString(float x) =>
        float.IsFinite(x) && MathF.Abs(x) >= 1000f ? x.ToString("F0", invariant) : GetDetailedNumberString((double)x);

    public static string GetDetailedNumberString(double x)
    {
        if (double.IsInfinity(x))
            return "INF";
        if (double.IsNaN(x))
            return "NaN";
        if (x <= 0)
            return x == 0 ? "0" : "-" + GetDetailedNumberString(-x);
        return x >= 1000 ? GetDoubleString(x)
            : x >= 100 ? x.ToString("F0", invariant)
            : DropZeros(x.ToString(x >= 10 ? "F1" : "F2", invariant));
    }

    // 3.00 and 12.0 become whole, 2.50 becomes 2.5.
    private static string DropZeros(string decimals) => decimals.TrimEnd('0').TrimEnd('.');

    public static string GetPercentString(float number, bool round)
    {
        string value = round
            ? GetDoubleString(number * 100f)
            : GetDetailedNumberString((int)MathF.Round(number * 10000f) / 100f);
        return InPercent(value);
    }

    public static string GetPercentString(double number, bool round) =>
        InPercent(round ? GetDoubleString(number * 100) : GetDetailedNumberString(number * 100));

    // A minus stands before the whole, as a plus does: "-%2" where the sign comes first.
    private static string InPercent(string value) => value.StartsWith('-') ? "-" + LM.Get("PERCENT", value[1..]) : LM.Get("PERCENT", value);

    public static string GetTimeString(float timeInSeconds) => GetClockString((int)MathF.Floor(timeInSeconds), "");

    public static string GetTimeString(double timeInSeconds)
    {
        int seconds = (int)Math.Floor(timeInSeconds);
        return GetClockString(seconds, seconds < 60 ? LM.Get("TIME_SEC_SHORT") : "");
    }

    private static string GetClockString(int s, string unitOfBareSeconds)
    {
        int h = s / 3600;
        int m = s / 60 - 60 * h;
        int r = s % 60;
        return s >= 3600 ? GetHoursString(h, m, r)
            : m != 0 ? string.Create(invariant, $"{m}:{r:00}")
            : r.ToString(invariant) + unitOfBareSeconds;
    }

    private static string GetHoursString(int h, int m, int s) => string.Create(invariant, $"{h}:{m:00}:{s:00}");

    public static string GetTimeString(TimeSpan time)
    {
        string clock = GetHoursString(time.Hours, time.Minutes, time.Seconds);
        return time.Days > 0 ? string.Format(invariant, LM.Get(time.Days > 1 ? "DAY_AND_TIME_PLURAL" : "DAY_AND_TIME"), time.Days, clock)
            : time.Hours > 0 ? clock
            : time.Minutes > 0 ? string.Create(invariant, $"{time.Minutes}:{time.Seconds:00}")
            : time.Seconds.ToString(invariant) + LM.Get("TIME_SEC_SHORT");
    }

    public static string GetLocalizedTimeString(TimeSpan time)
    {
        string seconds = time.Seconds.ToString("00", invariant);
        string minutes = time.Minutes.ToString("00", invariant);
        if (time.Days > 0)
        {
            return LM.Get("DATETIME_DAYS", time.Days) + " " + LM.Get("DATETIME_HOURS", time.Hours) + " "
                + LM.Get("DATETIME_MINUTES", minutes) + " " + LM.Get("DATETIME_SECONDS", seconds);
        }

        if (time.Hours > 0)
            return LM.Get("DATETIME_HOURS", time.Hours) + " " + LM.Get("DATETIME_MINUTES", minutes) + " " + LM.Get("DATETIME_SECONDS", seconds);
        return time.Minutes > 0
            ? LM.Get("DATETIME_MINUTES", time.Minutes) + " " + LM.Get("DATETIME_SECONDS", seconds)
            : LM.Get("DATETIME_SECONDS", time.Seconds);
    }

    /// <summary>Only the largest unit, the rest dropped.</summary>
    public static string GetTimeLessDetailedString(double timeInSeconds, bool capsOn)
    {
        int s = (int)Math.Floor(timeInSeconds);
        int m = s / 60 - 60 * (s / 3600);
        return s >= 3600 ? GetHoursPart(s / 3600, capsOn)
            : m > 0 ? GetMinutesPart(m, capsOn)
            : GetSecondsPart(s % 60, capsOn);
    }

    public static string GetTimeDetailedString(double timeInSeconds, bool capsOn)
    {
        int s = (int)Math.Floor(timeInSeconds);
        int h = s / 3600;
        int m = s / 60 - 60 * h;
        int r = s % 60;
        string text = h > 0 ? GetHoursPart(h, capsOn) : "";
        if (m > 0)
            text += (text.Length > 0 ? " " : "") + GetMinutesPart(m, capsOn);
        if (r > 0 || text.Length == 0)
            text += (text.Length > 0 ? " " : "") + GetSecondsPart(r, capsOn);
        return text;
    }

    private static string GetHoursPart(int h, bool capsOn) => h.ToString(invariant) + LM.Get(capsOn ? "TIME_HOURS" : "TIME_HR");

    private static string GetMinutesPart(int m, bool capsOn) => m.ToString(invariant) + LM.Get(capsOn ? "TIME_MINUTES" : "TIME_MIN");

    private static string GetSecondsPart(int s, bool capsOn) => s.ToString(invariant) + LM.Get(capsOn ? "TIME_SECONDS" : "TIME_SEC");

    /// <summary>Whole seconds; 71.99999 is a 72 that was multiplied.</summary>
    public static string GetTimeInSecondsString(float timeInSeconds) =>
        ((int)MathF.Floor(MathF.Round(timeInSeconds * 100f) / 100f)).ToString(invariant) + LM.Get("TIME_SEC_SHORT");

    /// <summary>With tenths, or with hundredths where there is no whole tenth.</summary>
    public static string GetTimeInMilliSecondsString(float timeInSeconds) =>
        timeInSeconds.ToString(MathF.Abs(timeInSeconds % 1f) < 0.1f ? "0.##" : "0.#", invariant) + LM.Get("TIME_SEC_SHORT");

    /// <summary>How <paramref name="current"/> stands to <paramref name="toCompare"/>, part by part as numbers.</summary>
    public static VersionComparisonResult CompareVersions(string current, string toCompare)
    {
        string[] a = current.Split('.');
        string[] b = toCompare.Split('.');
        if (a.Length != b.Length)
            return VersionComparisonResult.NON_COMPARABLE;
        for (int i = 0; i < a.Length; i++)
        {
            int difference = int.Parse(a[i], invariant).CompareTo(int.Parse(b[i], invariant));
            if (difference != 0)
                return difference > 0 ? VersionComparisonResult.NEW : VersionComparisonResult.OLD;
        }

        return VersionComparisonResult.EQUAL;
    }

    /// <summary>"#" and eight digits; channels are cut, not rounded.</summary>
    public static string GetColorString(Color c) =>
        $"#{CutToByte(c.R):X2}{CutToByte(c.G):X2}{CutToByte(c.B):X2}{CutToByte(c.A):X2}";

    private static byte CutToByte(float channel) => (byte)(Clamp(channel, 0f, 1f) * 255f);

    public static string ClearUrl(string url) => Uri.EscapeDataString(url).Replace("+", "%20");
}
