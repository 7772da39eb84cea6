using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A won challenge, or an unlock, and its reward.</summary>
public partial class PanelChallengeWin : VhoBehaviour
{
    public GameButton button;
    public Label textTitle;
    public Image imageModeChallengeIcon;
    public Node timePanel;
    public Label textChallenge, textTime;
    public Image imageReward, imageRewardBackground;
    public Label textNextReward, textReward, textSecondaryReward;
    public HeroAnimation heroAnimation;
    public float timer;
    public bool fadingOut, returnToStateAfterFadeOut;
    public UiState stateToReturnTo;
    public Node canvasGroup;
    public bool isActuallyUnlock;
    public Node popupRectTransform, paperScrollRectTrasform, normalParent, riftParent;
    public Node crownRectTransform, leftRangeRectTransform, rightRangeRectTransform, stoneRectTransform, leftTorchRectTransform, rightTorchRectTransform, charmPack;
    public float startHeight = 60f, endHeight = 894f;
    public float paperRollStartWidth = 150f, paperRollEndWidth = 422f;
    public float rangeStartY, rangeEndY, crownEndY;
    public bool isRift;

    public void InitStrings() { }

    public void SetStartPosition() { }

    public void FadeIn() { }

    public void FadeOut() { }
}
