using Engine.Scene;
using Engine.Widgets;

namespace Services;

/// <summary>A plain list of names and values.</summary>
internal sealed class ListPanel : SystemPanel
{
    private static readonly Vector2 size = new(700, 1060);

    public ListPanel(string title, IEnumerable<(string Name, string Value)> rows) : base(size, title)
    {
        var list = new Node { Anchor = Anchor.FillTop, Pivot = new Vector2(0.5f, 1), FitHeight = Fit.Preferred, Layout = new Column { Spacing = 10, Stretches = true } };
        foreach ((string name, string value) in rows)
        {
            list.Add(new Node { Size = new Vector2(560, 40) }.Add(
                new Label(name, TextStyles.Sentence) { Anchor = Anchor.Left, Pivot = new Vector2(0, 0.5f), Size = new Vector2(370, 40), Align = Align.Left },
                new Label(value, TextStyles.Value) { Anchor = Anchor.Right, Pivot = new Vector2(1, 0.5f), Size = new Vector2(180, 40), Align = Align.Right }));
        }

        Paper.Add(new ScrollView { At = new Vector2(0, 20), Size = new Vector2(580, 760), Content = list });
        AddButton(LM.Get("UI_CLOSE"), Palette.Info, 0, Destroy);
    }
}
