using Engine.Scene;

namespace Ui;

// The five tabs at the bottom.
public partial class UiManager
{
    /// <summary>Hub, mode, heroes, artifacts or charms, shop.</summary>
    public List<ButtonTabBar> tabBarButtons = [];

    public Node tabBar;

    /// <summary>Lies over the bar and takes its taps while a reward rains.</summary>
    public Node tabBarBlocker;
}
