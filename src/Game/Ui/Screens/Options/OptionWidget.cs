using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A wish with a sentence about it.</summary>
public class OptionWidget : VhoBehaviour
{
    public Label headerText, descriptionText;
    public ButtonOnOff toggleButton;

    public OptionWidget()
    {
        var card = new Image(Drawn.Panel(Color.FromHex("FFF9E6"))) { Size = new(676f, 186f), Pivot = new(0.5f, 1f), Anchor = Anchor.Top, HitTarget = false };
        card.Behaviours.Add(this);
        toggleButton = new ButtonOnOff { Node = { Scale = new(1.25f) } };
        card.Add(
            headerText = new Label("", TextStyles.Value with { FontSize = 30f }) { Size = new(460f, 42f), Align = Align.Left }.FromTop(258f, 40f),
            descriptionText = new Label("", TextStyles.Sentence with { FontSize = 23f, Color = Palette.SecondLine }) { Size = new(460f, 94f), Wraps = true, Align = Align.TopLeft }.FromTop(258f, 116f),
            toggleButton.Node.FromTop(584f, 88f));
    }
}
