using Engine.Scene;
using Engine.Widgets;

namespace Services;

/// <summary>A plain list of names and values.</summary>
internal sealed class ListPanel : SystemPanel
{
    private const float ROW = 40f, SPACING = 10f, HIGHEST = 775f;

    /// <summary>Title and button.</summary>
    private const float AROUND = 300f;

    public ListPanel(string title, IReadOnlyCollection<(string Name, string Value)> rows) : base(new(700f, AROUND + GetHeight(rows.Count)), title)
    {
        var list = new Node { Anchor = Anchor.FillTop, Pivot = new Vector2(0.5f, 1), FitHeight = Fit.Preferred, Layout = new Column { Spacing = SPACING, Stretches = true } };
        foreach ((string name, string value) in rows)
        {
            list.Add(new Node { Size = new Vector2(560, ROW) }.Add(
                new Label(name, TextStyles.Sentence) { Anchor = Anchor.Left, Pivot = new Vector2(0, 0.5f), Size = new Vector2(370, ROW), Align = Align.Left },
                new Label(value, TextStyles.Value) { Anchor = Anchor.Right, Pivot = new Vector2(1, 0.5f), Size = new Vector2(180, ROW), Align = Align.Right }));
        }

        Paper.Add(new ScrollView { At = new Vector2(0, 20), Size = new Vector2(580, GetHeight(rows.Count)), Content = list });
        AddButton(LM.Get("UI_CLOSE"), Palette.Info, 0, Destroy);
    }

    /// <summary>Of the list; a longer one scrolls.</summary>
    private static float GetHeight(int rows) => MathF.Min(rows * (ROW + SPACING), HIGHEST);
}
