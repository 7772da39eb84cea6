using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The rarer wishes: frame rate, sleep, notifications, numbers.</summary>
public partial class PanelAdvancedOptions : VhoBehaviour
{
    public Label headerText;
    public ChildrenContentSizeFitter csf;
    public GameButton closeButton;
    public OptionWidget compassWidget, lowPowerWidget, appSleepWidget, notificationsWidget, cooldownUiWidget, notationWidget;
    public Node childTogglesParent;
    public ToggleWidget minesToggle, specialOffersToggle, freeChestsToggle, sideQuestsToggle;
    public Label timeSinceLastSave, timeSinceLastSaveAmount;
    public List<OptionWidget> widgets = [];
    public Node widgetsParent;

    public void InitStrings() { }

    public void OrderWidgetPositions(int childCount) { }
}
