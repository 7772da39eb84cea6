using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The sign of one rift effect.</summary>
public class RiftEffectImage : VhoBehaviour
{
    public Image icon, background;

    public RiftEffectImage()
    {
        background = new Image("screens/hub#rift-badge") { HitTarget = false };
        background.Behaviours.Add(this);
        background.Add(icon = new Image((Picture?)null) { Size = new(64f, 64f), HitTarget = false });
    }
}
