using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The runes of the ring: three slots and the list of what fits.</summary>
public partial class PanelHeroesRunes : VhoBehaviour
{
    public Label textName, textDesc;
    public Image imageRing, imageRingBg;
    public PanelRune[] panelRunes;
    public RingRuneSlot[] ringRuneSlots;
    public Image[] wornRunes;
    public Image imageShopBg;
    public Label textShopBg;
    public GameButton buttonShop;
    public Node scrollviewContent;
    public RingSpine ringSpine;
    public Picture spriteRingBgNormal, spriteRingBgGlow, spriteRuneBgNormal, spriteRuneBgGlow, spriteRuneLineNormal, spriteRuneLineGlow;
    public Picture? spriteRing, spriteRingShine;
    public Vector2[] wornRunePositions;

    public void InitStrings() { }

    public void SetSprites(int numRunes) { }

    public void TweenToSlot(int panelRuneId, int wornRuneId) { }
}
