/*
 * Builds the console's nodes in LayOut, which Initalize calls before anything else. The panel
 * holds a bar of buttons, the scrolled list under it, the single newest line for compact mode, and
 * a box for details that starts hidden. Later code works on the fields filled here: SetExpanse
 * shows the list and filters and resizes the panel, Button_OnSelectLog opens the details, and
 * SpawnLogs adds rows to the scroll view's content.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace DConsole;

public partial class DLogConsole
{
    private const float WIDTH = 780f;
    /// <summary>
    /// Height of the top bar; compactHeight is the same 50, so the compact panel is just this bar,
    /// and the two need to change together.
    /// </summary>
    private const float BAR = 50f;

    public DLog mainLog;
    public Node togglesParent;
    public Button expandToggle, closeButton, clearButton, infoToggleButton, warningToggleButton, errorToggleButton;
    public Label infoToggleText, warningToggleText, errorToggleText;
    public ColorBox consoleRectTransform;
    public ScrollView scrollRect;

    /// <summary>Where the chosen line came from.</summary>
    public Label stackTrace;

    private ColorBox details;
    private ColorBox infoToggle, warningToggle, errorToggle;

    private void LayOut()
    {
        expandToggle = new Button(Button_OnExpandToggled);
        closeButton = new Button(Button_OnCloseClick);
        clearButton = new Button(Button_OnClearClick);
        infoToggleButton = new Button(() => Button_ToggleLogType(0));
        warningToggleButton = new Button(() => Button_ToggleLogType(1));
        errorToggleButton = new Button(() => Button_ToggleLogType(2));
        Node.Size = new Vector2(WIDTH, 0f);
        // The pivot is at the top, so a change of height moves the bottom edge and leaves the bar
        // in place.
        Node.Add(consoleRectTransform = new ColorBox(Color.FromHex("202020")) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(WIDTH, BAR) });
        // Clear sits in here with the three filters, so SetExpanse hides all four in compact mode.
        togglesParent = new Node("Filters") { Anchor = Anchor.TopLeft };
        togglesParent.Add(
            infoToggle = Key(infoToggleButton, 48f, 76f, out infoToggleText),
            warningToggle = Key(warningToggleButton, 130f, 76f, out warningToggleText),
            errorToggle = Key(errorToggleButton, 212f, 76f, out errorToggleText),
            Key(clearButton, 300f, 84f, out Label clear));
        clear.Text = "Clear";
        // CalculateScrollSize sets its height from the number of entries, since it holds just the
        // few rows in sight.
        var content = new Node("Lines") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        consoleRectTransform.Add(
            scrollRect = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(4f, 6f), OffsetMax = new(-4f, -BAR), Content = content },
            mainLog = new DLog { Y = -BAR / 2f, OffsetMin = new(6f, 0f), OffsetMax = new(-100f, 0f) },
            togglesParent,
            Key(expandToggle, WIDTH - 70f, 40f, out Label expand),
            Key(closeButton, WIDTH - 25f, 40f, out Label close),
            details = new ColorBox(DLog.darkerColor) { Anchor = Anchor.FillBottom, Pivot = new(0.5f, 1f), Height = 260f, Active = false });
        details.Add(stackTrace = new Label("", TextStyles.Sentence with { FontSize = 16f, Color = Color.White })
        {
            Anchor = Anchor.Fill,
            OffsetMin = new(12f, 8f),
            OffsetMax = new(-12f, -8f),
            Align = Align.TopLeft,
            Wraps = true,
        });
        // Repeats the height from the DLog constructor after the initialiser has set Y and the
        // offsets.
        mainLog.Height = perObjectSize;
        (expand.Text, close.Text) = ("+", "x");
    }

    private static ColorBox Key(Button button, float x, float width, out Label text)
    {
        var key = new ColorBox(DLog.disabledColor) { Anchor = Anchor.TopLeft, At = new(x, -BAR / 2f), Size = new(width, 36f), Behaviours = { button } };
        key.Add(text = new Label("", TextStyles.Value with { FontSize = 18f }));
        return key;
    }
}
