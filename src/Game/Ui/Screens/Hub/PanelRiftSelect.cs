using Engine.Scene;

namespace Ui;

/// <summary>Which rift to play next, or once more.</summary>
public partial class PanelRiftSelect : VhoBehaviour
{
    public Node aeonDustMissionParent;
}
