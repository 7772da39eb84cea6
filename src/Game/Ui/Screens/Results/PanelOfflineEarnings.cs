using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>What the heroes earned while the player was away.</summary>
public partial class PanelOfflineEarnings : VhoBehaviour
{
    public float timer;
    public Label textHeader, textStageInfo, textMode, textStage, textReward, textGold;
    public Image imageStageProgression, imageMode, imageStageNo;
    public Label textStageNo;
    public Image imageCompass;
    public GameButton gameButton;
    public Picture spriteProgressWithCompass, spriteProgressWithoutCompass;
    public Image imageCoin;
    public Picture spriteCoin, spriteCoinTriangle;

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_OFFLINE_EARNINGS");
        gameButton.text!.Text = LM.Get("UI_COLLECT");
    }

    public void SetSpriteProgress(bool hasCompass, bool isGoldTriangle)
    {
        imageStageProgression.Picture = hasCompass ? spriteProgressWithCompass : spriteProgressWithoutCompass;
        stageSign.Active = hasCompass && textStage.Text.Length > 0;
        imageStageNo.Active = imageCompass.Active = !hasCompass;
        if (hasCompass)
            imageCoin.Picture = isGoldTriangle ? spriteCoinTriangle : spriteCoin;
    }
}
