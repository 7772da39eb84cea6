using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A tile with something to buy and how many are left.</summary>
public partial class MerchantItem : VhoBehaviour
{
    public static readonly Color COLOR_ITEMCOUNT_INSTOCK = Utility.HexColor("5F707B");
    public static readonly Color COLOR_ITEMCOUNT_SOLDOUT = Utility.HexColor("392A1A");

    // On the green body the red of a price out of reach needs a pale edge.
    private static readonly Color pale = Palette.WoodText;
    private static readonly Color dark = Palette.BuyInk;

    public Label textTitle;
    public GameButton gameButton;
    public ButtonUpgradeAnim buttonUpgradeAnim;
    public Label? textHowManyLeft;
    public Label textPrice;
    public Image imageItem, image;
    public Picture? spriteBgNormal;
    public Image buttonRef;

    /// <summary>The edge of a price that is out of reach; none where the button turns pale by itself.</summary>
    public Color? outlineOutOfReach = pale;

    /// <summary>What the price of a drawer tells: full, clock known, seconds left.</summary>
    internal Shown<(bool, bool, int)> shownTime;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        if (textHowManyLeft != null)
            spriteBgNormal = image.Picture;
    }

    public override void VhoUpdate(float dt)
    {
        imageItem.Color = image.Color;
        ButtonUpgradeAnim price = buttonUpgradeAnim;
        bool isOutOfReach = price.textCantAffordColorChangeManual || price.textDownCantAffordColorChangeForced;
        price.textOutlineEnableOnDisabled = isOutOfReach && outlineOutOfReach != null;
        price.textOutlineColor = isOutOfReach ? outlineOutOfReach ?? pale : dark;
    }

    public void SetState(bool someLeft)
    {
        Price.Active = someLeft;
        if (someLeft)
            image.Picture = spriteBgNormal;
        else
            buttonUpgradeAnim.textCantAffordColorChangeManual = false;
        if (textHowManyLeft == null)
            return;
        stockLabel.Active = someLeft;
        // In the upper corner, or in place of the price.
        textHowManyLeft.At = someLeft ? new Vector2(STOCK_X, STOCK_Y) : new Vector2(0f, -240f);
        textHowManyLeft.Width = someLeft ? STOCK_WIDTH - 14f : SOLD_OUT_WIDTH;
        textHowManyLeft.Color = someLeft ? COLOR_ITEMCOUNT_INSTOCK : COLOR_ITEMCOUNT_SOLDOUT;
    }
}
