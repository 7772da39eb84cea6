using Engine.Widgets;

namespace Ui;

/// <summary>The sign of one rift effect.</summary>
public partial class RiftEffectImage : VhoBehaviour
{
    public Image icon, background;
}
