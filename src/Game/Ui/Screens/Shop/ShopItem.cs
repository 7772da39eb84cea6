using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A plain tile of the shop: a name, a picture on a coloured spot, and a price or a word.</summary>
public class ShopItem : VhoBehaviour
{
    private static readonly Picture open = UiData.inst.spriteShopGreenButton;
    private static readonly Picture closed = Pictures.Get("screens/widgets#button-off");

    public GameButton gameButton;
    public Image imageButton;
    public Label textUp, textDown;
    public Image coinIcon;

    public ShopItem(string picture, float scale, Color spot)
    {
        gameButton = new GameButton(Pictures.Get("screens/widgets#panel-paper"), MerchantItem.WIDTH, MerchantItem.HEIGHT)
        {
            deltaScaleOnDown = -0.06f,
            allowColorChangeInteractable = false,
        };
        const float MIDDLE = MerchantItem.WIDTH / 2f;
        gameButton.raycastTarget.Behaviours.Add(this);
        gameButton.raycastTarget.Add(
            textUp = new Label("", TextStyles.Value with { FontSize = 25f }) { Size = new(MerchantItem.WIDTH - 24f, 34f) }.FromTop(MIDDLE, 29f),
            new Image("screens/mode#disc") { Color = spot, HitTarget = false }.FromTop(MIDDLE, 120f),
            coinIcon = new Image(picture) { Scale = new(scale), HitTarget = false }.FromTop(MIDDLE, 120f),
            imageButton = new Image(open) { Size = new(228f, 62f), HitTarget = false }.FromTop(MIDDLE, 215f));
        imageButton.Add(textDown = new Label("", TextStyles.Price with { FontSize = 30f, Outline = Palette.BuyInk }) { Size = new(204f, 40f), Y = 5f });
    }

    /// <summary>What stands on the price button; it can only be pressed while the shop sells this.</summary>
    public void SetPrice(string text, bool isForSale)
    {
        textDown.Text = text;
        gameButton.interactable = isForSale;
        imageButton.Picture = isForSale ? open : closed;
        textDown.Color = isForSale ? Color.White : Palette.CannotText;
        textDown.Outline.Enabled = textDown.Shadow.Enabled = isForSale;
        textDown.FontSize = isForSale ? 30f : 24f;
    }
}
