using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The portrait of the boss that is fought.</summary>
public class BossFrame : VhoBehaviour
{
    public Image boss;

    public BossFrame()
    {
        Node.Add(
            Placing.Decor("screens/hud#boss-horns"),
            boss = new Image((Picture?)null) { Size = new(112f, 112f), HitTarget = false });
    }
}
