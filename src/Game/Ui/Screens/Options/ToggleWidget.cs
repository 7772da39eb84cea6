using Engine.Widgets;

namespace Ui;

/// <summary>A smaller wish below another.</summary>
public class ToggleWidget : VhoBehaviour
{
    public Label headerText;
    public ButtonOnOff toggleButton;

    public ToggleWidget()
    {
        var plate = new Image("screens/widgets#panel-inset") { Size = new(626f, 76f), HitTarget = false };
        plate.Behaviours.Add(this);
        toggleButton = new ButtonOnOff();
        plate.Add(
            headerText = new Label("", TextStyles.Value with { FontSize = 26f }) { Size = new(430f, 40f), Align = Align.Left }.FromTop(240f, 38f),
            toggleButton.Node.FromTop(552f, 38f));
    }
}
