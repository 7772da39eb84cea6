using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>How much dust the rift quest has and needs.</summary>
public partial class RiftQuestSlider : VhoBehaviour
{
    public Node fill;
    public Label text;
    public Image icon;

    public void SetSlider(double current, double max, bool isLocked) { }

    public void SetLockState(bool locked) { }
}
