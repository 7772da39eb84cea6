using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>All rings side by side; the chosen one is larger.</summary>
public class RingRow : ScrollView
{
    private const int RINGS = 4;
    private const float APART = 174f;
    private const float SELECTED_SCALE = 1.1f;

    public RingRow()
    {
        (Horizontal, Vertical) = (true, false);
        Size = new Vector2(700f, 210f);
        var row = new Node("Rings") { Anchor = Anchor.FillLeft, Pivot = new(0f, 0.5f), Width = RINGS * APART };
        for (int i = 0; i < RINGS; i++)
        {
            Buttons[i] = new ButtonSelectTotem(Pictures.Get("screens/hub#tile-ring"), Pictures.Get("screens/hub#tile-ring-locked"), 132f);
            row.Add(new Node("Place") { Anchor = Anchor.Left, At = new((i + 0.5f) * APART, 0f), Children = { Buttons[i].Node } });
        }
        Content = row;
    }

    public ButtonSelectTotem[] Buttons { get; } = new ButtonSelectTotem[RINGS];

    /// <summary>Buttons scale themselves while they are pressed, so the place around one tells that it is chosen.</summary>
    public void ShowSelected(int selected)
    {
        for (int i = 0; i < RINGS; i++)
            Buttons[i].Node.Parent!.Scale = new Vector3(i == selected ? SELECTED_SCALE : 1f);
    }
}
