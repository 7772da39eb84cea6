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
    public float rangeStartY = -40f, rangeEndY, crownEndY;
    public bool isRift;

    public override void Register() => AddToInits();

    public override void Init()
    {
        rangeEndY = leftRangeRectTransform.Y;
        crownEndY = crownRectTransform.Y;
        if (!isActuallyUnlock)
            return;
        // Milestones have no clock.
        timePanel.Active = textChallenge.Active = false;
        textTitle.Y -= 34f;
    }

    public void InitStrings()
    {
        textTitle.Text = LM.Get("UI_CHALLENGE_WIN");
        button.text!.Text = LM.Get(isActuallyUnlock ? "UI_ACCEPT" : "UI_COLLECT");
    }

    private ResultScroll.Ornaments Ornaments => isRift
        ? new(leftTorchRectTransform, rightTorchRectTransform, stoneRectTransform, MiddleTilts: false)
        : new(leftRangeRectTransform, rightRangeRectTransform, crownRectTransform, MiddleTilts: true);

    public void SetStartPosition()
    {
        normalParent.Active = !isRift;
        riftParent.Active = isRift;
        scroll.Close(Ornaments, rangeStartY, startHeight, paperRollStartWidth);
    }

    public void FadeIn()
    {
        scroll.FadeIn(Ornaments, rangeEndY, crownEndY, endHeight, paperRollEndWidth);
        confetti.Emits = true;
    }

    public void FadeOut()
    {
        scroll.FadeOut(Ornaments, rangeStartY, startHeight, paperRollStartWidth);
        confetti.Emits = false;
    }
}
