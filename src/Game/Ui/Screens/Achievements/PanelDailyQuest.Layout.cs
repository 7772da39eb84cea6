using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelDailyQuest
{
    public const float HEIGHT = 308f;

    private readonly ButtonUpgradeAnim collect;
    private readonly Image scroll, sponge;

    public PanelDailyQuest()
    {
        Node.Anchor = Anchor.Top;
        Node.Pivot = new Vector2(0.5f, 1f);
        Node.Size = new Vector2(820f, HEIGHT);

        Bar bar = new Bar(Palette.LevelBar) { Size = new(478f, 42f) }.FromTop(285f, 176f);
        barProgress = new Scaler(bar);
        bar.Add(textProgress = new Label("", TextStyles.Bar with { FontSize = 25f }) { Size = new(440f, 34f) });
        collect = new ButtonUpgradeAnim(200f, 108f, 37f, 27f) { iconUpType = ButtonUpgradeAnim.IconType.AEONS, textCantAffordColorChange = false };
        (buttonCollect, textCollectAmount) = (collect.gameButton, collect.textUp);
        buttonSkip = new GameButton(Drawn.Button(Palette.Tile), 86f, 68f);
        buttonSkip.Node.Add(new Image("screens/house#sponge") { Scale = new(0.7f), Y = 3f, HitTarget = false });
        parentDailyQuest = Placing.Decor("screens/house#daily-board").FromTop(410f, 144f);
        parentDailyQuest.Add(
            textHeader = new Label("", TextStyles.Title with { Color = Color.FromHex("FFE15A") }) { Size = new(420f, 48f), Align = Align.Left }.FromTop(256f, 54f),
            textQuest = new Label("", TextStyles.Sentence with { FontSize = 30f, Color = Color.FromHex("F4F1DC") }) { Size = new(478f, 72f), Align = Align.Left, Wraps = true, BestFit = true, MaxFontSize = 30f }.FromTop(285f, 112f),
            bar,
            buttonCollect.Node.FromTop(654f, 160f),
            buttonSkip.Node.FromTop(711f, 60f),
            sponge = new Image("screens/house#sponge") { Scale = new(1.5f), HitTarget = false, Active = false }.FromTop(WIPE_START, 112f));

        parentComeBack = Placing.Decor("screens/house#daily-oven").FromTop(410f, 144f);
        parentComeBack.Add(
            scroll = Placing.Decor("screens/house#daily-scroll").FromTop(171f, 154f),
            textComeBack = new Label("", TextStyles.Sentence with { FontSize = 25f, Color = Palette.WoodText }) { Size = new(420f, 150f), Wraps = true }.FromTop(548f, 150f));

        Image sign = new Image("screens/widgets#sign-wood") { Size = new(300f, 54f), HitTarget = false }.FromTop(410f, 292f);
        sign.Add(textAchievements = new Label("", TextStyles.OnWood with { FontSize = 30f }) { Size = new(276f, 42f), Y = 2f });
        Node.Add(parentDailyQuest, parentComeBack, sign);
    }
}
