using Engine.Widgets;

namespace Ui;

/// <summary>A red spot that tells how much waits behind a button. It pops in, bumps when the number changes, and pops out.</summary>
public partial class NotificationBadge : VhoBehaviour
{
    public Vector3 maxScale = Vector3.One;
    public Label text;
}
