using System.Globalization;

namespace Simulation;

/// <summary>
/// A number of a charm at each of its levels. Every fifth level is a milestone, all others are steps; a number changes
/// with one of the two, or never.
/// </summary>
public sealed class CharmNumber
{
    private const int LEVELS_PER_MILESTONE = 5;

    private readonly double first;
    private readonly double perStep;
    private readonly double perMilestone;
    private readonly bool isSingle;
    private readonly Func<double, string> getText;

    private CharmNumber(double first, double perStep, double perMilestone, bool isSingle, Func<double, string> getText)
    {
        this.first = first;
        this.perStep = perStep;
        this.perMilestone = perMilestone;
        this.isSingle = isSingle;
        this.getText = getText;
    }

    /// <summary>No level brings more.</summary>
    private double Most { get; init; } = double.PositiveInfinity;

    public static CharmNumber Count(int first, int perStep = 0, int perMilestone = 0, int most = int.MaxValue) =>
        new(first, perStep, perMilestone, false, x => ((int)x).ToString(CultureInfo.InvariantCulture)) { Most = most };

    public static CharmNumber Percent(double first, double perStep = 0, double perMilestone = 0) =>
        new(first, perStep, perMilestone, false, x => GameMath.GetPercentString(x, false));

    public static CharmNumber Percent(float first, float perStep = 0f, float perMilestone = 0f) =>
        new(first, perStep, perMilestone, true, x => GameMath.GetPercentString((float)x, false));

    /// <summary>A hit in a hero's name, of which enemies take more. The text tells what they lose, as it does for all other hits.</summary>
    public static CharmNumber HeroDamage(double first, double perStep) =>
        new(first, perStep, 0, false, x => GameMath.GetPercentString(x * (1 + PlayfabManager.extraDamageTakenFromHeroes), false));

    public static CharmNumber Seconds(float first, float perMilestone = 0f) =>
        new(first, 0, perMilestone, true, x => GameMath.GetTimeInSecondsString((float)x));

    public static CharmNumber TenthsOfSeconds(float first, float perStep) =>
        new(first, perStep, 0, true, x => GameMath.GetTimeInMilliSecondsString((float)x));

    public double GetValue(int level)
    {
        int milestones = (level + 1) / LEVELS_PER_MILESTONE;
        int steps = level - milestones;
        return isSingle
            ? (float)first + (float)perStep * steps + (float)perMilestone * milestones
            : Math.Min(first + perStep * steps + perMilestone * milestones, Most);
    }

    public string GetText(int level) => getText(GetValue(level));

    /// <summary>" (+" or " (-" with what the next level changes, or nothing.</summary>
    public string GetChangeText(int level)
    {
        double change = isSingle ? (float)GetValue(level + 1) - (float)GetValue(level) : GetValue(level + 1) - GetValue(level);
        return change == 0 ? "" : (change > 0 ? " (+" : " (-") + getText(Math.Abs(change)) + ")";
    }
}
