using Engine.Widgets;

namespace Ui;

/// <summary>The place for one rune on the ring, and the thread that ties it there.</summary>
public class RingRuneSlot : VhoBehaviour
{
    public Image bgGlow, line;
}
