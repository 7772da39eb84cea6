using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A tile with something to buy and how many are left.</summary>
public partial class MerchantItem : VhoBehaviour
{
    public static readonly Color COLOR_ITEMCOUNT_INSTOCK = Utility.HexColor("5F707B");
    public static readonly Color COLOR_ITEMCOUNT_SOLDOUT = Utility.HexColor("392A1A");

    public Label textTitle;
    public GameButton gameButton;
    public ButtonUpgradeAnim buttonUpgradeAnim;
    public Label? textHowManyLeft;
    public Label textPrice;
    public Image imageItem, image;
    public Picture? spriteBgNormal;
    public Image buttonRef;

    public void SetState(bool someLeft) { }
}
