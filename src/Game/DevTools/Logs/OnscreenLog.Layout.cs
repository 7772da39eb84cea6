/*
 * Builds the log window: four buttons along the top and, below them, a scrolled column into which
 * Take puts its rows. The constructor makes and places the nodes; the buttons get their handlers,
 * and the three count labels their text, in Init.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

public partial class OnscreenLog
{
    public Node scrollContentRTransform;
    public Button clearLogs = new(), toggleLogs = new(), toggleWarnings = new(), toggleErrors = new();
    public Image toggleLogsImage, toggleWarningsImage, toggleErrorsImage;
    public Label toggleLogsText, toggleWarningsText, toggleErrorsText;

    public OnscreenLog()
    {
        // 788 less 14 on each side leaves 760 for the list, the width of a LogElement.
        Node.Size = new Vector2(788f, 1100f);
        // The column takes its height from its rows, so opening one needs no sizing by hand.
        scrollContentRTransform = new Node("Lines") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), FitHeight = Fit.Preferred, Layout = new Column { Spacing = 2f } };
        Node.Add(
            new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(14f, 14f), OffsetMax = new(-14f, -100f), Content = scrollContentRTransform },
            toggleLogsImage = Face(Palette.Buy, toggleLogs, -292f, out toggleLogsText),
            toggleWarningsImage = Face(Palette.LevelUp, toggleWarnings, -98f, out toggleWarningsText),
            toggleErrorsImage = Face(Palette.Close, toggleErrors, 96f, out toggleErrorsText),
            Face(Palette.Tile, clearLogs, 290f, out Label clear));
        clear.Text = "Clear";
    }

    private static Image Face(Color color, Button button, float x, out Label text) => DevButtons.Face(color, button, new(x, -50f), new(184f, 72f), out text);
}
