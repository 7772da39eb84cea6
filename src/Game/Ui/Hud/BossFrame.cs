using Engine.Widgets;

namespace Ui;

/// <summary>The portrait of the boss that is fought.</summary>
public partial class BossFrame : VhoBehaviour
{
    public Image boss;
}
