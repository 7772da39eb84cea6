using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelOfflineEarnings
{
    private const string ICONS = "icons/interface#";
    private const float WIDTH = 700f;
    private const float HEIGHT = 984f;
    private const float MIDDLE = WIDTH / 2f;

    // Wood behind the number of stages.
    private readonly Image stageSign = new("screens/widgets#sign-wood") { Size = new(320f, 72f), HitTarget = false };

    public PanelOfflineEarnings()
    {
        spriteProgressWithCompass = Pictures.Get(ICONS + "spriteProgressWithCompass");
        spriteProgressWithoutCompass = Pictures.Get(ICONS + "spriteProgressWithoutCompass");
        spriteCoin = Pictures.Get(ICONS + "spriteCoin");
        spriteCoinTriangle = Pictures.Get(ICONS + "spriteCoinTriangle");
        var frame = new PopupFrame(WIDTH, HEIGHT, 440f, closes: false);
        textHeader = frame.Title;
        gameButton = new GameButton(Drawn.Button(Palette.Buy), 330f, 112f, TextStyles.Price with { FontSize = 42f, Outline = Palette.Outline(Palette.Buy) });
        var mode = new Amount(Pictures.Get(ICONS + "tabIcons-1"), "", TextStyles.Caption with { FontSize = 27f }) { Layout = new Row { Spacing = 10f, Align = Align.Center } };
        (imageMode, textMode) = (mode.Icon, mode.Label);
        imageMode.Size = new(38f, 38f);
        frame.Add(
            mode.FromTop(MIDDLE, 84f),
            imageStageProgression = new Image(spriteProgressWithCompass) { Size = new(592f, 296f), HitTarget = false }.FromTop(MIDDLE, 268f),
            stageSign.FromTop(MIDDLE, 426f),
            imageStageNo = Placing.Decor("screens/mode#signpost").FromTop(92f, 346f),
            imageCompass = new Image(ICONS + "spriteUnlockCompass") { Size = new(116f, 116f), HitTarget = false }.FromTop(610f, 376f),
            textStageInfo = new Label("", TextStyles.Sentence with { FontSize = 26f, Color = Palette.SecondLine }) { Size = new(560f, 104f), Wraps = true }.FromTop(MIDDLE, 522f),
            LayOutGold(),
            gameButton.Node.FromTop(MIDDLE, 850f));
        stageSign.Add(textStage = new Label("", TextStyles.OnWood with { FontSize = 30f }) { Size = new(290f, 62f), Y = 4f });
        imageStageNo.Add(textStageNo = new Label("", TextStyles.Value with { FontSize = 35f }) { Size = new(96f, 44f) }.FromTop(58f, 31f));
        Node.Add(new Backdrop(), new Rays(Color.FromHex("FFE9A0").WithAlpha(0.10f)), frame);
    }

    private Node LayOutGold()
    {
        Image ground = new Image("screens/widgets#panel-inset") { Size = new(596f, 190f), HitTarget = false }.FromTop(MIDDLE, 680f);
        Amount gold = new Amount(spriteCoin, "", TextStyles.Gold with { FontSize = 68f }).FromTop(298f, 118f);
        (imageCoin, textGold) = (gold.Icon, gold.Label);
        ground.Add(textReward = new Label("", TextStyles.Sentence with { FontSize = 25f, Weight = FontWeight.Bold, Color = Palette.SecondLine }) { Size = new(560f, 36f) }.FromTop(298f, 42f), gold);
        return ground;
    }
}
