using Engine.Widgets;

namespace Ui;

/// <summary>A smaller wish below another.</summary>
public partial class ToggleWidget : VhoBehaviour
{
    public Label headerText;
    public ButtonOnOff toggleButton;
}
