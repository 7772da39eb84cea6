using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelMerchantItemSelect
{
    private const float WIDTH = 660f;
    private const float HEIGHT = 760f;
    private const float MIDDLE = WIDTH / 2f;

    public PanelMerchantItemSelect()
    {
        var backdrop = new Backdrop();
        buttonClose = Placing.Outside();
        buttonCloseCross = new GameButton("screens/widgets#button-close") { Node = { Anchor = Anchor.TopRight, At = new(-22f, -18f) } };
        buttonBuy = new ButtonUpgradeAnim(340f, 118f, 42f, 30f) { iconUpType = ButtonUpgradeAnim.IconType.TOKENS };
        currencyWidget = new MenuShowCurrency();
        var frame = new Image("screens/widgets#panel-popup") { Size = new(WIDTH, HEIGHT) };
        frame.Add(
            LayOutStage(),
            textTitle = new Label("", TextStyles.Title) { Size = new(560f, 50f) }.FromTop(MIDDLE, 344f),
            textDesciption0 = new Label("", TextStyles.Sentence with { FontSize = 26f }) { Size = new(560f, 104f), Wraps = true }.FromTop(MIDDLE, 424f),
            textDesciptionSecondary = new Label("", TextStyles.Sentence with { FontSize = 26f, Color = Palette.Caption }) { Size = new(560f, 64f), Wraps = true }.FromTop(MIDDLE, 512f),
            currencyWidget.Node.FromTop(150f, 622f),
            buttonBuy.Node.FromTop(430f, 622f),
            buttonCloseCross.Node);
        Image merchant = Placing.Decor("screens/mode#merchant-peeks");
        merchant.At = new Vector2(-150f, HEIGHT / 2f + 68f);
        merchant.Scale = new Vector3(1.15f);
        Node.Add(backdrop, buttonClose.Node, merchant, frame);
    }

    // Shown on the counter, in the best light.
    private Node LayOutStage()
    {
        Image stage = Placing.Decor("screens/mode#on-sale").FromTop(MIDDLE, 174f);
        Image stock = new Image("screens/widgets#plate-gain") { Size = new(136f, 50f), HitTarget = false }.FromTop(490f, 226f);
        stock.Add(textDesciption1 = new Label("", TextStyles.Value with { Color = MerchantItem.COLOR_ITEMCOUNT_INSTOCK }) { Size = new(118f, 40f), Y = 3f });
        stage.Add(icon = new Image((Picture?)null) { Size = new(200f, 200f), HitTarget = false }.FromTop(286f, 118f), stock);
        return stage;
    }
}
