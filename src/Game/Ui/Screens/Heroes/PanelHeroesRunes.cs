using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The runes of a ring: three slots around it and the list of what fits.</summary>
public partial class PanelHeroesRunes : VhoBehaviour
{
    private const float THIN_LINE = 17f, GLOWING_LINE = 39f;

    public Label textName, textDesc;
    public Image imageRing, imageRingBg;
    public PanelRune[] panelRunes;
    public RingRuneSlot[] ringRuneSlots;
    public Image[] wornRunes;

    /// <summary>Where to find runes, as long as this ring has none.</summary>
    public Image imageShopBg;

    public Label textShopBg;
    public GameButton buttonShop;
    public Node scrollviewContent;
    public RingSpine ringSpine;
    public Picture spriteRingBgNormal, spriteRingBgGlow, spriteRuneBgNormal, spriteRuneBgGlow, spriteRuneLineNormal, spriteRuneLineGlow;
    public Picture? spriteRing, spriteRingShine;
    public Vector2[] wornRunePositions;

    public override void Register() => AddToInits();

    public override void Init() => wornRunePositions = [.. wornRunes.Select(image => image.At)];

    public void InitStrings()
    {
        textShopBg.Text = LM.Get("UI_RUNES_SHOP_DESC");
        textLater.Text = LM.Get("UI_RUNES_LATER");
        buttonShop.text!.Text = LM.Get("UI_GO_TO_SHOP");
        foreach (PanelRune panel in panelRunes)
        {
            panel.buttonUse.text!.Text = LM.Get("UI_RUNES_USE");
            panel.buttonRemove.text!.Text = LM.Get("UI_RUNES_REMOVE");
        }
    }

    /// <summary>Fills the wall below a ring without runes.</summary>
    public void ShowList(bool hasRunes, bool hasShop)
    {
        scrollviewContent.Active = hasRunes;
        imageShopBg.Active = !hasRunes && hasShop;
        later.Active = !hasRunes && !hasShop;
        rail.Active = !hasRunes;
    }

    /// <summary>The list ends with its last rune.</summary>
    public void FitList(int numRunes) => scrollviewContent.Height = 20f + numRunes * ROW_STEP;

    /// <summary>The room around the ring, in its element.</summary>
    public void SetGround(Picture? left, Picture? middle)
    {
        imageBgLeft.Picture = imageBgRight.Picture = left;
        imageBgMiddle.Picture = middle;
        imageBgLeft.SetNativeSize();
        imageBgMiddle.SetNativeSize();
        imageBgRight.SetNativeSize();
    }

    public void SetSprites(int numRunes)
    {
        imageRingBg.Picture = numRunes > 0 ? spriteRingBgGlow : spriteRingBgNormal;
        imageRingBg.SetNativeSize();
        imageRing.Picture = numRunes > 0 ? spriteRingShine : spriteRing;
        for (int i = 0; i < ringRuneSlots.Length; i++)
        {
            bool isFull = i < numRunes;
            ringRuneSlots[i].bgGlow.Picture = isFull ? spriteRuneBgGlow : spriteRuneBgNormal;
            ringRuneSlots[i].bgGlow.SetNativeSize();
            ringRuneSlots[i].line.Picture = isFull ? spriteRuneLineGlow : spriteRuneLineNormal;
            ringRuneSlots[i].line.Width = isFull ? GLOWING_LINE : THIN_LINE;
        }
    }

    /// <summary>Lets a rune fly from its row to its place at the ring.</summary>
    public void TweenToSlot(int panelRuneId, int wornRuneId)
    {
        Image rune = wornRunes[wornRuneId];
        rune.Alpha = 1f;
        rune.Scale = Vector3.One;
        rune.Position = panelRunes[panelRuneId].imageIcon.Position;
        rune.MoveTo(wornRunePositions[wornRuneId], 0.2f).Ease(Ease.OutSine);
        ringSpine.PlayGenericEffect(true);
    }
}
