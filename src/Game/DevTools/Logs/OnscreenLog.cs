/*
 * Turns each line from the feed into a row of its own and lets the user hide rows by kind, open
 * one for its stack trace, or clear them all. Init opens the feed and links the buttons; after
 * that Take makes the rows, and the button handlers work on the same logs list. The three showing
 * flags decide both what Toggle does to existing rows and whether a new row starts visible.
 * OnDestroy closes the feed.
 */
using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

/// <summary>All that the program logs, a row a line, by kind.</summary>
public partial class OnscreenLog : Behaviour
{
    public const float closedHeight = 75f;
    public const float openedHeight = 400f;

    public static Color errorColor = new(1f, 0f, 0f);
    public static Color warningColor = new(1f, 1f, 0f);
    public static Color logColor = new(0f, 1f, 0f);

    private static readonly Color hidden = new(0.5f, 0.5f, 0.5f);

    public List<LogElement> logs = [];
    public bool logsShowing = true, errorsShowing = true, warningsShowing = true;
    /// <summary>
    /// Lines received since the last clear, not rows kept: after 501 messages the button reads
    /// Logs(501) over 500 rows.
    /// </summary>
    public int logCount, warningCount, errorCount;

    private LogFeed? feed;

    public void Init()
    {
        feed = new LogFeed(Take);
        toggleLogs.Clicked = Button_ToggleLogs;
        toggleWarnings.Clicked = Button_ToggleWarnings;
        toggleErrors.Clicked = Button_ToggleErrors;
        clearLogs.Clicked = Button_ClearLogs;
        ShowCounts();
    }

    protected override void OnDestroy() => feed?.Dispose();

    private void Take(string message, string stackTrace, LogKind type)
    {
        // Makes room first, so the list never holds more than 500 rows; hidden rows count too.
        if (logs.Count == LogFeed.MOST)
        {
            logs[0].Destroy();
            logs.RemoveAt(0);
        }
        // A kind not named in the switch below throws before the row is counted or added.
        var row = new LogElement(message, stackTrace, type);
        row.button.Clicked = () => Button_OnLogClick(row);
        (row.logTypetext.Text, row.logTypeImage.Color, row.Active) = type switch
        {
            LogKind.Message => ("L", logColor, logsShowing),
            LogKind.Warning => ("W", warningColor, warningsShowing),
            LogKind.Error => ("E", errorColor, errorsShowing),
            LogKind.Assert => ("A", errorColor, errorsShowing),
            LogKind.Exception => ("EX", errorColor, errorsShowing),
            _ => throw new NotImplementedException(),
        };
        _ = type switch
        {
            LogKind.Message => logCount++,
            LogKind.Warning => warningCount++,
            _ => errorCount++,
        };
        scrollContentRTransform.Add(row);
        logs.Add(row);
        ShowCounts();
    }

    public void Button_OnLogClick(LogElement newObj)
    {
        // A second tap undoes the first, since the text is built anew from condition and
        // stackTrace.
        newObj.isExpanded = !newObj.isExpanded;
        newObj.Height = newObj.isExpanded ? openedHeight : closedHeight;
        newObj.logText.Text = newObj.isExpanded ? newObj.condition + "\n" + newObj.stackTrace : newObj.condition;
    }

    public void Button_ToggleLogs() => Toggle(ref logsShowing, toggleLogsImage, static type => type == LogKind.Message);

    public void Button_ToggleWarnings() => Toggle(ref warningsShowing, toggleWarningsImage, static type => type == LogKind.Warning);

    /// <summary>
    /// Errors, asserts and exceptions go together here, as they do in errorCount.
    /// </summary>
    public void Button_ToggleErrors() => Toggle(ref errorsShowing, toggleErrorsImage, static type => type is not (LogKind.Message or LogKind.Warning));

    public void Button_ClearLogs()
    {
        foreach (LogElement row in logs)
            row.Destroy();
        logs.Clear();
        logCount = warningCount = errorCount = 0;
        ShowCounts();
    }

    /// <summary>
    /// isShowing refers to the caller's own field, so Take sees the new value for rows still to
    /// come.
    /// </summary>
    private void Toggle(ref bool isShowing, Image face, Predicate<LogKind> isOfKind)
    {
        isShowing = !isShowing;
        face.Color = isShowing ? Color.White : hidden;
        foreach (LogElement row in logs)
        {
            if (isOfKind(row.logType))
                row.Active = isShowing;
        }
    }

    private void ShowCounts()
    {
        toggleLogsText.Text = $"Logs({logCount})";
        toggleWarningsText.Text = $"Warnings({warningCount})";
        toggleErrorsText.Text = $"Errors({errorCount})";
    }
}
