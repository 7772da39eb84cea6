using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A won challenge, or an unlock, and its reward.</summary>
public partial class PanelChallengeWin : VhoBehaviour
{
    private const float TILT = 15f;
    private const float SCALE = 0.8f;
    private const float BACKDROP = 0.85f;
    private const float BOUNCE = 1.7f;
    private const float BOUNCE_PERIOD = 0.4f;

    private static readonly Color charmIcon = new(247f / 255f, 222f / 255f, 160f / 255f);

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

    private Sequence? fade;

    public override void Register() => AddToInits();

    public override void Init()
    {
        InitStrings();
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

    private Node Left => isRift ? leftTorchRectTransform : leftRangeRectTransform;
    private Node Right => isRift ? rightTorchRectTransform : rightRangeRectTransform;
    private Node Middle => isRift ? stoneRectTransform : crownRectTransform;

    public void SetStartPosition()
    {
        fade?.Kill();
        popupRectTransform.Scale = Vector3.Zero;
        popupRectTransform.Height = startHeight;
        textTitle.Scale = new Vector3(2f);
        textTitle.Alpha = 0f;
        paperScrollRectTrasform.Width = paperRollStartWidth;
        normalParent.Active = !isRift;
        riftParent.Active = isRift;
        Left.Y = Right.Y = Middle.Y = rangeStartY;
        if (!isRift)
            crownRectTransform.Rotation = GameMath.GetProbabilityOutcome(0.5f, GameMath.RandType.NoSeed) ? TILT : -TILT;
        canvasGroup.Alpha = 0f;
    }

    public void FadeIn()
    {
        fade = new Sequence()
            .Insert(0f, popupRectTransform.ScaleTo(SCALE, 0.2f).Ease(Ease.OutQuint))
            .Insert(0.05f, Width(paperRollEndWidth, 0.5f).Ease(Ease.OutElastic, BOUNCE, BOUNCE_PERIOD))
            .Insert(0.4f, textTitle.ScaleTo(1f, 0.15f).Ease(Ease.InSine))
            .Insert(0.4f, textTitle.FadeTo(1f, 0.15f).Ease(Ease.InSine))
            .Insert(0.1f, Height(endHeight, 0.3f).Ease(Ease.OutBack))
            .Insert(0.3f, Left.MoveYTo(rangeEndY, 0.3f).Ease(Ease.OutBack))
            .Insert(0.35f, Right.MoveYTo(rangeEndY, 0.3f).Ease(Ease.OutBack))
            .Insert(0.4f, Middle.MoveYTo(crownEndY, 0.3f).Ease(Ease.OutBack))
            .Insert(0f, canvasGroup.FadeTo(BACKDROP, 0.3f).Ease(Ease.OutCubic));
        if (!isRift)
            fade.Insert(0.5f, crownRectTransform.TurnTo(0f, 0.3f).Ease(Ease.OutElastic, BOUNCE, BOUNCE_PERIOD));
        fade.Start();
        confetti.Emits = true;
    }

    public void FadeOut()
    {
        fade?.Kill();
        confetti.Emits = false;
        fade = new Sequence()
            .Insert(0f, Width(paperRollStartWidth, 0.5f).Ease(Ease.InBack))
            .Insert(0.1f, textTitle.ScaleTo(0f, 0.4f).Ease(Ease.InBack))
            .Insert(0.1f, Height(startHeight, 0.3f).Ease(Ease.InBack))
            .Insert(0.4f, popupRectTransform.ScaleTo(0f, 0.2f).Ease(Ease.InSine))
            .Insert(0.2f, Middle.MoveYTo(rangeStartY, 0.3f).Ease(Ease.InBack))
            .Insert(0.25f, Right.MoveYTo(rangeStartY, 0.3f).Ease(Ease.InBack))
            .Insert(0.3f, Left.MoveYTo(rangeStartY, 0.3f).Ease(Ease.InBack))
            .Insert(0f, canvasGroup.FadeTo(0f, 0.3f).Ease(Ease.OutCubic))
            .Start();
    }

    private EasedTween Width(float width, float duration) =>
        Tweens.To(() => paperScrollRectTrasform.Width, value => paperScrollRectTrasform.Width = value, width, duration).For(paperScrollRectTrasform);

    private EasedTween Height(float height, float duration) =>
        Tweens.To(() => popupRectTransform.Height, value => popupRectTransform.Height = value, height, duration).For(popupRectTransform);
}
