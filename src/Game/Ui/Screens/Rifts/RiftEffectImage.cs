using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The sign of one rift effect.</summary>
public class RiftEffectImage : VhoBehaviour
{
    public Image icon, background;

    public RiftEffectImage() : this(new Image("screens/hub#rift-badge"), 64f)
    {
    }

    private RiftEffectImage(Image background, float size)
    {
        this.background = background;
        background.HitTarget = false;
        background.Behaviours.Add(this);
        background.Add(icon = new Image((Picture?)null) { Size = new(size), HitTarget = false });
    }

    /// <summary>Only the sign, for the battle.</summary>
    public static RiftEffectImage WithoutBadge()
    {
        const float SIZE = 75f;
        return new RiftEffectImage(new Image((Picture?)null) { Size = new(SIZE) }, SIZE);
    }
}
