using Engine.Widgets;

namespace Ui;

/// <summary>A hero's trinket.</summary>
public partial class PanelTrinketsScreen : VhoBehaviour
{
    public GameButton buttonTab;
    public Image lockedTabIcon;
}
