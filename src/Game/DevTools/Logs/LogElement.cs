/*
 * Shows one entry as a row with a tag and its text, and keeps the entry's kind, text and stack
 * trace. OnscreenLog does the rest: Take fills the tag and links the button, and Button_OnLogClick
 * changes the height and text.
 */
using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

/// <summary>A line of the log; a tap shows where it came from.</summary>
public class LogElement : Node
{
    private const float WIDTH = 760f;

    public readonly Label logText, logTypetext;
    public readonly ColorBox logTypeImage;
    public readonly Button button = new() { Shrinks = false };
    public readonly LogKind logType;
    /// <summary>
    /// Kept apart from the label, whose text is swapped when the row opens and closes.
    /// </summary>
    public readonly string condition, stackTrace;
    public bool isExpanded;

    public LogElement(string condition, string stackTrace, LogKind logType) : base("Line")
    {
        (this.condition, this.stackTrace, this.logType) = (condition, stackTrace, logType);
        Size = new Vector2(WIDTH, OnscreenLog.closedHeight);
        var row = new ColorBox(Color.FromHex("FFF6E2")) { Anchor = Anchor.Fill, OffsetMin = new(0f, 2f) };
        row.Behaviours.Add(button);
        // The tag is placed half the closed height below the top, at -37.5, so it stays there when
        // the row opens to 400.
        Add(
            row,
            logTypeImage = new ColorBox(Color.White) { Anchor = Anchor.TopLeft, At = new(32f, -OnscreenLog.closedHeight / 2f), Size = new(46f, 46f), HitTarget = false },
            logText = new Label(condition, TextStyles.Sentence with { FontSize = 20f })
            {
                Anchor = Anchor.Fill,
                OffsetMin = new(68f, 6f),
                OffsetMax = new(-10f, -4f),
                Align = Align.TopLeft,
                Wraps = true,
            });
        logTypeImage.Add(logTypetext = new Label("", TextStyles.Value with { FontSize = 22f }));
    }
}
