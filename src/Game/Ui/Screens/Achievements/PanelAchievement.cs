using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A family of achievements, with the tier that comes next.</summary>
public partial class PanelAchievement : VhoBehaviour
{
    public int panelIndex, achievementIndex;
    public List<string> achievementIds = [];
    public List<Picture?> spritesIcon = [];
    public Image imageBg, imageIcon, iconBackColorImage;
    public Label textTitle, textDesc, textDescBar, textRewardAmount;
    public Image rewardBg;
    public GameButton buttonCollect;
    public Image imageCheck;
    public Picture spriteBgUnlocked = AchievementRow.paper, spriteBgLocked = AchievementRow.wood;
    public Color colorTextTitleUnlocked = Palette.WoodText, colorTextTitleLocked = Palette.Text;
    public Color colorTextDescUnlocked = Color.FromHex("FFE9B8"), colorTextDescLocked = Color.White;
    public EvolveStars stars;
    public Scaler barProgress;

    public void InitStrings() => buttonCollect.text!.Text = LM.Get("UI_COLLECT");

    public void SetState(Simulator sim, PanelAchievements panelAchievements)
    {
        int numCollected = achievementIds.FindIndex(id => !PlayerStats.GetAchievement(id) || !Simulator.achievementCollecteds[id]);
        bool isFinished = numCollected < 0;
        if (isFinished)
            numCollected = achievementIds.Count;
        achievementIndex = Math.Min(numCollected, achievementIds.Count - 1);
        string id = achievementIds[achievementIndex];

        textTitle.Text = UiManager.GetAchievementTitle(achievementIds[Math.Max(0, numCollected - 1)]);
        textRewardAmount.Text = "+" + GameMath.GetDoubleString(Simulator.achievementRewards[id]);
        imageIcon.Picture = spritesIcon[achievementIndex];
        imageIcon.Alpha = numCollected == 0 ? 0.5f : 1f;
        iconBackColorImage.Picture = panelAchievements.achievementBackgrounds[numCollected];
        stars.SetNumberOfStars(numCollected, achievementIds.Count);

        AchievementRow.Tint(textTitle, isFinished ? colorTextTitleUnlocked : colorTextTitleLocked, isFinished);
        imageBg.Picture = isFinished ? spriteBgLocked : spriteBgUnlocked;
        textDesc.Active = imageCheck.Active = isFinished;
        barProgress.Node.Active = rewardBg.Active = buttonCollect.Node.Active = !isFinished;
        if (isFinished)
        {
            textDesc.Text = UiManager.GetAchievementDesc(id);
            textDesc.Color = colorTextDescUnlocked;
            return;
        }
        textDescBar.Text = UiManager.GetAchievementDesc(id);
        textDescBar.Color = colorTextDescLocked;
        barProgress.SetProgress(MathF.Min(1f, PlayerStats.GetAchievementProgress(id, sim)));
        buttonCollect.interactable = PlayerStats.GetAchievement(id);
    }
}
