using Engine.Widgets;

namespace Ui;

/// <summary>A wish with a sentence about it.</summary>
public partial class OptionWidget : VhoBehaviour
{
    public Label headerText, descriptionText;
    public ButtonOnOff toggleButton;
}
