using System.Globalization;

namespace Simulation;

/// <summary>A number of a trinket effect. It changes evenly with the level; the buff and the description both read it here.</summary>
public sealed class TrinketNumber
{
    private readonly double first;
    private readonly double step;
    private readonly bool isSingle;
    private readonly Func<double, string> getText;
    private string plus = "+";

    private TrinketNumber(double first, double step, bool isSingle, Func<double, string> getText)
    {
        this.first = first;
        this.step = step;
        this.isSingle = isSingle;
        this.getText = getText;
    }

    public static TrinketNumber Percent(double first, double step) => new(first, step, false, x => GameMath.GetPercentString(x, false));
    public static TrinketNumber Percent(float first, float step = 0f) => new(first, step, true, x => GameMath.GetPercentString((float)x, false));
    public static TrinketNumber Seconds(float first, float step = 0f) => new(first, step, true, x => GameMath.GetTimeInMilliSecondsString((float)x));
    public static TrinketNumber WholeSeconds(float first, float step) => new(first, step, true, x => GameMath.GetTimeInSecondsString((float)x));
    public static TrinketNumber Count(int count) => new(count, 0, false, x => ((int)x).ToString(CultureInfo.InvariantCulture));

    /// <summary>For the few gains that are shown without their plus.</summary>
    public TrinketNumber WithoutPlus()
    {
        plus = "";
        return this;
    }

    public double GetValue(int level) => isSingle ? (float)first + (float)step * level : first + step * level;
    public string GetText(int level) => getText(GetValue(level));

    /// <summary>What the next level changes, or nothing.</summary>
    public string GetStepText() =>
        step == 0 ? "" : " (" + (step > 0 ? plus : "") + getText(step) + ")";
}
