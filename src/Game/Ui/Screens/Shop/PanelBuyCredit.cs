using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A pack of gems. Larger ones hold more for the money, and a red star tells how much more.</summary>
public class PanelBuyCredit : ShopItem
{
    public GameButton buttonBuy;
    public Image imageIcon, imageMore;
    public Label textMore;

    public PanelBuyCredit(string picture, float scale) : base(picture, scale, Color.FromHex("C4F4F0"))
    {
        (buttonBuy, imageIcon) = (gameButton, coinIcon);
        imageMore = new Image("screens/shop#star") { Scale = new(0.84f), HitTarget = false }.FromTop(222f, 90f);
        imageMore.Add(textMore = new Label("", TextStyles.Price with { FontSize = 26f, Outline = null }) { Size = new(78f, 34f), Rotation = -9f });
        gameButton.raycastTarget.Add(imageMore);
    }
}
