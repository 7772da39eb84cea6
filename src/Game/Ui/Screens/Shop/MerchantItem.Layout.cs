using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class MerchantItem
{
    public const float WIDTH = 252f;
    public const float HEIGHT = 262f;
    public const float NAME_SIZE = 24f;

    // The places of the stock text are counted from a little above the tile.
    private const float STOCK_TOP = -25f;
    private const float STOCK_X = 70f;
    private const float STOCK_Y = -86f;
    private const float STOCK_WIDTH = 92f;
    private const float SOLD_OUT_WIDTH = 200f;

    private static readonly Color soldOutTint = new(0.90f, 0.84f, 0.86f);

    private readonly Image stockLabel;

    /// <summary>The coloured spot behind the picture.</summary>
    public Image imageDisc;

    public MerchantItem()
    {
        gameButton = new GameButton(Pictures.Get("screens/widgets#panel-paper"), WIDTH, HEIGHT)
        {
            deltaScaleOnDown = -0.06f,
            overrideDefaultNotInteractableColor = true,
            notInteractableColor = soldOutTint,
        };
        image = gameButton.raycastTarget;
        image.Behaviours.Add(this);
        buttonUpgradeAnim = new ButtonUpgradeAnim(228f, 62f, 31f, 31f) { textDownEnabledColor = Color.White, iconUpType = ButtonUpgradeAnim.IconType.TOKENS, dontChangeSprites = true };
        buttonRef = buttonUpgradeAnim.gameButton.raycastTarget;
        buttonRef.Picture = UiData.inst.spriteShopGreenButton;
        buttonRef.HitTarget = false;
        textPrice = buttonUpgradeAnim.textUp;
        // One of the two lines is empty.
        Price.Y = buttonUpgradeAnim.textDown.Parent!.Y = 5f;
        Node stock = new Node("Stock") { Size = Vector2.Zero }.FromTop(WIDTH / 2f, STOCK_TOP);
        stock.Add(
            stockLabel = new Image("screens/widgets#panel-inset") { Size = new(STOCK_WIDTH, 30f), At = new(STOCK_X, STOCK_Y), HitTarget = false, Active = false },
            textHowManyLeft = new Label("", TextStyles.Value with { FontSize = 25f }) { Size = new(SOLD_OUT_WIDTH, 36f) });
        image.Add(
            textTitle = new Label("", TextStyles.Value with { FontSize = NAME_SIZE }) { Size = new(WIDTH - 24f, 34f) }.FromTop(WIDTH / 2f, 25f),
            imageDisc = Placing.Decor("screens/mode#disc").FromTop(WIDTH / 2f, 116f),
            imageItem = new Image((Picture?)null) { Size = new(112f, 112f), HitTarget = false }.FromTop(WIDTH / 2f, 118f),
            buttonRef.FromTop(WIDTH / 2f, 215f),
            stock);
    }

    // Sign and number.
    private Node Price => textPrice.Parent!;
}
