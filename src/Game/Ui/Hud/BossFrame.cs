using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The portrait of the boss that is fought.</summary>
public class BossFrame : VhoBehaviour
{
    public Image boss;

    public BossFrame()
    {
        boss = new Image((Picture?)null) { Size = new(106f, 106f), HitTarget = false };
        boss.Behaviours.Add(this);
    }
}
