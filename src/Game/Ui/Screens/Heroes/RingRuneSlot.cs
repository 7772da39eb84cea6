using Engine.Widgets;

namespace Ui;

/// <summary>The place for one rune on the ring.</summary>
public partial class RingRuneSlot : VhoBehaviour
{
    public Image bgGlow, line;
}
