using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>What the heroes earned while the player was away.</summary>
public partial class PanelOfflineEarnings : VhoBehaviour
{
    public float timer;
    public Label textHeader, textStageInfo, textMode, textStage, textReward, textGold;
    public Image imageStageProgression, imageStageNo;
    public Label textStageNo;
    public Image imageCompass;
    public GameButton gameButton;
    public Picture spriteProgressWithCompass, spriteProgressWithoutCompass;
    public Image imageCoin;
    public Picture spriteCoin, spriteCoinTriangle;

    public void InitStrings() { }

    public void SetSpriteProgress(bool hasCompass, bool isGoldTriangle) { }
}
