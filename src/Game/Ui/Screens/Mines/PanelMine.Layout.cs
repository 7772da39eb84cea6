using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelMine
{
    private const float MIDDLE = 340f;

    private static readonly Color colorGain = Color.FromHex("4E8A12");

    private readonly MineMouse mouse;

    public PanelMine()
    {
        var frame = new PopupFrame(2f * MIDDLE, HEIGHT) { Y = -11f };
        popupRect = frame;
        (textBanner, flagPlate, buttonCloseCross) = (frame.Title, frame.Ribbon, frame.CloseButton!);
        flagPlate.Picture = Pictures.Get("screens/house#name-plate");
        flagPlate.Size = new Vector2(430f, 78f);
        buttonClose = Placing.Outside();
        Image stage = Placing.Decor("screens/house#mine-stage").FromTop(MIDDLE, 198f);
        stage.Add(
            (mouse = new MineMouse()).Node,
            (mineSpineAnimation = new Figure("Mine") { Scale = new(1.52f) }).FromTop(236f, 182f),
            imageIcon = new Image((Picture?)null) { Enabled = false, HitTarget = false }.FromTop(236f, 182f),
            (menuShowCurrency = new MenuShowCurrency()).Node.FromTop(102f, 48f),
            LayOutLevel().FromTop(502f, 48f));
        frame.Add(
            stage,
            textDesc = new Label("", TextStyles.Sentence with { FontSize = 27f }) { Size = new(560f, 76f), Wraps = true }.FromTop(MIDDLE, 394f),
            LayOutYield().FromTop(MIDDLE, 494f),
            (buttonMineCollect = LayOutCollect()).Node.FromTop(MIDDLE, 620f),
            (nextLevelParent = LayOutNextLevel()).FromTop(MIDDLE, 874f),
            (iconMaxed = Placing.MaxMark()).FromTop(MIDDLE, 790f));
        Node.Add(new Backdrop(), buttonClose.raycastTarget, frame);
    }

    private Image LayOutLevel()
    {
        var plate = new Image("screens/widgets#panel-purse") { Size = new(156f, 60f), HitTarget = false };
        plate.Add(currentLevel = new Label("", TextStyles.Value with { FontSize = 28f }) { Size = new(136f, 40f), Y = 2f });
        return plate;
    }

    private Image LayOutYield()
    {
        var inset = new Image("screens/widgets#panel-inset") { Size = new(592f, 108f), HitTarget = false };
        var amount = new Amount(null, "", TextStyles.Value with { FontSize = 52f });
        (amountToCollect, amountToCollectCurrencyIcon) = (amount.Label, amount.Icon);
        amountToCollectCurrencyIcon.Size = new Vector2(58f);
        inset.Add(
            amount.FromTop(146f, 54f),
            Divider().FromTop(296f, 54f),
            bonusLabel = Caption().FromTop(444f, 28f),
            bonusAmount = new Label("", TextStyles.Value with { FontSize = 43f }) { Size = new(270f, 54f) }.FromTop(444f, 70f));
        return inset;
    }

    private static GameButton LayOutCollect()
    {
        GameButton button = Placing.GreenButton(FULL_WIDTH, 116f, 44f);
        button.spriteNotInteractable = Pictures.Get("screens/widgets#button-waiting");
        button.colorTextNotInteractable = Palette.WoodText;
        button.colorTextEffectNotInteractable = Palette.WoodInk;
        return button;
    }

    private Image LayOutNextLevel()
    {
        var wood = new Image("screens/widgets#panel-wood") { Size = new(604f, 324f), HitTarget = false };
        var paper = new Image("screens/widgets#panel-paper") { Size = new(564f, 104f), HitTarget = false };
        var amount = new Amount(null, "", TextStyles.Value with { FontSize = 35f, Color = colorGain });
        (nextLevelAmountLabel, nextLevelCurrencyIcon) = (amount.Label, amount.Icon);
        nextLevelCurrencyIcon.Size = new Vector2(36f);
        paper.Add(
            nextLevelAmountDescLabel = Caption().FromTop(144f, 26f),
            amount.FromTop(144f, 62f),
            Divider().FromTop(282f, 48f),
            bonusNextLevelLabel = Caption().FromTop(424f, 26f),
            bonusNextLevelAmount = new Label("", TextStyles.Value with { FontSize = 35f, Color = colorGain }) { Size = new(260f, 46f) }.FromTop(424f, 62f));
        menuShowCurrencyAeon = new MenuShowCurrency { Node = { Width = 182f } };
        buttonMineUpgrade = Placing.NewcomerButton(ButtonUpgradeAnim.IconType.AEONS, 358f, 108f, 38f, 27f);
        buttonMineUpgrade.textDownEnabledColor = Color.FromHex("FFF6A8");
        wood.Add(
            nextLevelHeader = new Label("", TextStyles.OnWood with { FontSize = 30f }) { Size = new(500f, 42f) }.FromTop(302f, 37f),
            paper.FromTop(302f, 116f),
            menuShowCurrencyAeon.Node.FromTop(115f, 236f),
            buttonMineUpgrade.Node.FromTop(401f, 234f));
        return wood;
    }

    private static Label Caption() => new("", TextStyles.Caption with { FontSize = 22f }) { Size = new(270f, 32f) };

    private static ColorBox Divider() => new(Palette.Caption.WithAlpha(0.4f)) { Size = new(3f, 74f), HitTarget = false };
}
