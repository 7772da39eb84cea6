using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelAchievement
{
    private const float STARS_APART = 27f, STAR = 0.7f;

    public PanelAchievement()
    {
        imageBg = new Image(spriteBgUnlocked) { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = new(AchievementRow.WIDTH, AchievementRow.HEIGHT), HitTarget = false };
        imageBg.Behaviours.Add(this);
        Bar bar = new Bar(Palette.LevelBar) { Size = new(392f, 42f) }.FromTop(362f, 114f);
        barProgress = new Scaler(bar);
        bar.Add(textDescBar = new Label("", TextStyles.Bar with { FontSize = 25f }) { Size = new(364f, 34f) });
        rewardBg = new Image(UiData.inst.currencySprites[(int)CurrencyType.CREDITS]) { Size = new(40f), HitTarget = false };
        rewardBg.Add(textRewardAmount = new Label("", TextStyles.Value with { FontSize = 29f }) { Size = new(96f, 40f), Align = Align.Left, X = 74f });
        buttonCollect = Placing.GreenButton(196f, 82f, 31f);
        stars = new EvolveStars(STARS_APART / STAR) { Node = { Scale = new(STAR) } };
        imageBg.Add(
            (iconBackColorImage = AchievementRow.Rosette(out imageIcon)).FromTop(86f, 76f),
            textTitle = AchievementRow.Line(TextStyles.OnWood with { FontSize = 31f }, 36f),
            stars.Node.FromTop(180f + 2.5f * STARS_APART, 73f),
            textDesc = AchievementRow.Line(TextStyles.Sentence with { FontSize = 25f }, 114f),
            bar,
            rewardBg.FromTop(646f, 36f),
            buttonCollect.Node.FromTop(676f, 104f),
            imageCheck = Placing.Decor("screens/mode#tick").FromTop(682f, 80f));
    }
}
