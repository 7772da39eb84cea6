using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A quest of the season: a cake while it can be done, a row among the finished achievements afterwards.</summary>
public class PanelAchievementOfUpdate : VhoBehaviour
{
    private const float FINISHED_DESC = -28f;

    public GameButton buttonCollect;
    public Image icon, iconColorBg;
    public Label textHeader, textDesc, textDescTime, textReward;
    public Image rewardBg;
    public Scaler barProgress;
    public Image imageBg;
    public Picture spriteBgUnlocked = AchievementRow.wood, spriteBgLocked = Pictures.Get("screens/house#cake");
    public Color colorTextTitleUnlocked = Palette.WoodText, colorTextTitleLocked = Palette.Text;
    public Color colorTextDescUnlocked = Color.FromHex("FFE9B8"), colorTextDescLocked = Color.White;

    public readonly CakeCandles candles;

    private readonly ButtonUpgradeAnim collect;

    public PanelAchievementOfUpdate()
    {
        imageBg = new Image(spriteBgLocked) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), HitTarget = false };
        imageBg.Behaviours.Add(this);
        Bar bar = new Bar(Palette.LevelBar) { Size = new(392f, 40f) }.FromTop(362f, 126f);
        barProgress = new Scaler(bar);
        collect = new ButtonUpgradeAnim(200f, 114f, 38f, 28f) { iconUpType = ButtonUpgradeAnim.IconType.CREDITS, textCantAffordColorChange = false };
        (buttonCollect, textReward, rewardBg) = (collect.gameButton, collect.textUp, collect.iconUp);
        imageBg.Add(
            (candles = new CakeCandles()).Node,
            (iconColorBg = AchievementRow.Rosette(out icon)).FromTop(86f, 92f),
            textHeader = AchievementRow.Line(TextStyles.OnWood with { FontSize = 30f }, 62f),
            textDesc = AchievementRow.Line(TextStyles.Sentence with { FontSize = 22f }, 91f, 396f),
            bar,
            textDescTime = new Label("", TextStyles.Bar with { FontSize = 24f }) { Size = new(364f, 34f) }.FromTop(362f, 126f),
            buttonCollect.Node.FromTop(674f, 101f));
        AchievementRow.Tint(textHeader, colorTextTitleLocked, isOnWood: false);
        textDescTime.Color = colorTextDescLocked;
    }

    public void InitStrings() => collect.textDown.Text = LM.Get("UI_COLLECT");

    /// <summary>The finished look; the line on the bar now tells what was done.</summary>
    public void SetAchieved()
    {
        imageBg.Picture = spriteBgUnlocked;
        imageBg.Size = new Vector2(AchievementRow.WIDTH, AchievementRow.HEIGHT);
        iconColorBg.Y = -76f;
        AchievementRow.Tint(textHeader, colorTextTitleUnlocked, isOnWood: true);
        textDescTime.Style = TextStyles.Sentence with { FontSize = 25f, Color = colorTextDescUnlocked };
        textDescTime.Anchor = Anchor.Left;
        textDescTime.Align = Align.Left;
        textDescTime.Width = 560f;
        textDescTime.At = new Vector2(AchievementRow.TEXT_X + 280f, FINISHED_DESC);
        barProgress.Node.Active = buttonCollect.Node.Active = textDesc.Active = candles.Node.Active = false;
    }
}
