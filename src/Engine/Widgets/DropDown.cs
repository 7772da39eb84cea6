/*
 * Keeps the index of a chosen option and shows its text on a button that opens and closes a list
 * of them all. Toggle builds the list anew at each opening; a click on a row goes through Choose
 * to Value, whose setter updates the label and calls Changed. The list hangs on the stage's canvas
 * and not on this node, so OnDisable has to close it.
 */
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>Shows the chosen one of several texts, and all of them while it is open.</summary>
public class DropDown : Image
{
    private const float ROW = 44f;
    /// <summary>
    /// Limits the height of the open list: 3 options give 132 units, 20 give 352 and scroll.
    /// </summary>
    private const int ROWS_SHOWN = 8;

    private readonly Label label;
    /// <summary>
    /// Null while closed; Toggle decides by this alone.
    /// </summary>
    private ScrollView? list;
    private int value;

    public DropDown() : base(Drawn.Button(Palette.Tile))
    {
        Size = new(260, 56);
        Behaviours.Add(new Button(Toggle));
        Add(label = new Label("", TextStyles.Tab) { Anchor = Anchor.Fill, SizeDelta = new(-30, 0), At = new(0, 4) });
    }

    public List<string> Options { get; } = [];

    public Action<int>? Changed { get; set; }

    /// <summary>Position of the chosen option.</summary>
    public int Value
    {
        get => value;
        set
        {
            bool changed = this.value != value;
            this.value = value;
            // Set even for an unchanged index, as Refresh needs it when new options stand at the
            // old place.
            label.Text = value >= 0 && value < Options.Count ? Options[value] : "";
            if (changed)
                Changed?.Invoke(value);
        }
    }

    /// <summary>To be called after the options were filled.</summary>
    public void Refresh() => Value = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));

    protected override void OnDisable() => Close();

    private void Toggle()
    {
        if (list != null)
        {
            Close();
            return;
        }
        var content = new Node { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1), FitHeight = Fit.Preferred, Layout = new Column { Stretches = true } };
        for (int i = 0; i < Options.Count; i++)
        {
            // The loop variable is shared by all handlers, so each row needs a copy.
            int index = i;
            content.Add(new ColorBox(i % 2 == 0 ? Palette.Paper : Palette.Cannot)
            {
                Size = new(0, ROW),
                Behaviours = { new Button(() => Choose(index)) },
                Children = { new Label(Options[i], TextStyles.Tab) { Anchor = Anchor.Fill, SizeDelta = new(-20, 0) } },
            });
        }
        // Over everything else of the interface, below the button.
        list = new ScrollView { Pivot = new(0.5f, 1), Size = new(Width, ROW * Math.Min(ROWS_SHOWN, Options.Count)), Content = content };
        Stage!.Canvas.Add(list);
        list.Position = ToWorld(new(0, -Height * Pivot.Y - 6, 0));
    }

    private void Choose(int index)
    {
        // Closed first, so that Changed is called with the list gone.
        Close();
        Value = index;
    }

    private void Close()
    {
        list?.Destroy();
        list = null;
    }
}
