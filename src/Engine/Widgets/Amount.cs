using Engine.Drawing;
using Engine.Scene;

namespace Engine.Widgets;

/// <summary>A currency's sign and a number, centred as one around the node's place.</summary>
public class Amount : Node
{
    public Amount(Picture? icon, string text, TextStyle style)
    {
        Layout = new Row { Spacing = style.FontSize * 0.1f, Align = Align.Center };
        FitWidth = Fit.Preferred;
        Height = style.FontSize * 1.2f;
        Add(
            Icon = new Image(icon) { HitTarget = false, Size = new(style.FontSize * 1.18f) },
            Label = new Label(text, style) { FitWidth = Fit.Preferred, FitHeight = Fit.Preferred });
    }

    public Image Icon { get; private set; }
    public Label Label { get; private set; }

    public string Text
    {
        get => Label.Text;
        set => Label.Text = value;
    }
}
