using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The book's cover: the modes to play and the ways to everything that lasts.</summary>
public partial class PanelHub : VhoBehaviour
{
    private const float PRESS = -0.1f;
    private const float AEONS_UP = 66f;

    // The spoon stands upright, squeezed or stretched.
    private static readonly Vector3 flat = new(1.2f, 0.8f, 1f);
    private static readonly Vector3 tall = new(0.8f, 1.2f, 1f);

    public ButtonGameMode buttonGameModeStandard, buttonGameModeCrusade, buttonGameModeRift;
    public RiftQuestSlider riftQuestSlider;
    public GameButton buttonHeroes, buttonRings, buttonArtifacts, buttonCharms, buttonShop, buttonOptions, buttonAchievements;
    public Label achievementsUnlockedText;
    public NotificationBadge notificationAchievements, notificationCharms, notificationShop;
    public Label textHeader;
    public bool isAnimatingRiftPoint;

    /// <summary>Dust that a won rift brought and the bar has not shown yet; negative infinity for none.</summary>
    public double riftPointToAnimate = double.NegativeInfinity;

    public bool isShowingCollectButton;
    public Image iconDust;
    public GameButton buttonCollectRiftReward;
    public Label textAeontoCollect, textAeonCollectReward;
    public Node aeonToCollectParent;

    /// <summary>Arranges the buttons at the bottom. Whoever lifts one of them out switches it off meanwhile.</summary>
    public Row tabBarLayout;

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_SELECT_GAME_MODE");
        buttonGameModeStandard.InitStrings();
        buttonGameModeCrusade.InitStrings();
        buttonGameModeRift.InitStrings();
        textAeonCollectReward.Text = LM.Get("UI_COLLECT");
        riftQuestSlider.textLocked.Text = LM.Get("UI_HUB_DUST");
        buttonHeroes.text!.Text = LM.Get("UI_TAB_HEROES");
        buttonRings.text!.Text = LM.Get("UI_RINGS");
        buttonArtifacts.text!.Text = LM.Get("UI_TAB_ARTIFACTS");
        buttonCharms.text!.Text = LM.Get("UI_CHARMS");
        buttonShop.text!.Text = LM.Get("UI_TAB_SHOP");
    }

    /// <summary>Pours the new dust into the bar.</summary>
    public void DoFillRiftDustBar(double currentDust, double targetDust)
    {
        isAnimatingRiftPoint = true;
        riftPointToAnimate = double.NegativeInfinity;
        new Sequence()
            .Wait(0.3f)
            .Call(PlayFillAeonDustBarSound)
            .Call(() => iconDust.Scale = flat)
            .Append(DOValue(riftQuestSlider, currentDust, targetDust, 1.5f))
            .Join(GetDustIconJumAnimation(1.5f))
            .Append(iconDust.ScaleTo(Vector3.One, 0.1f))
            .Delay(0.5f)
            .OnComplete(() =>
            {
                isAnimatingRiftPoint = false;
                if (currentDust >= targetDust)
                    UiManager.AddUiSound(SoundArchieve.inst.uiFillAeonDustBarComplete);
            })
            .Start();
    }

    public static Tween DOValue(RiftQuestSlider target, double endValue, double maxValue, float duration) =>
        Tweens.To(() => target.GetSliderVal(maxValue), value => target.SetSlider(value, maxValue, false), endValue, duration).For(target.Node);

    public Sequence GetDustIconJumAnimation(float duration) => new Sequence()
        .Append(iconDust.ScaleTo(tall, 0.05f).Ease(Ease.InOutCubic))
        .Append(iconDust.ScaleTo(flat, 0.05f).Ease(Ease.InOutCubic))
        .Insert(0.02f, iconDust.MoveYTo(5f, 0.05f))
        .Insert(0.07f, iconDust.MoveYTo(RiftQuestSlider.ICON_Y, 0.05f))
        .Loop((int)MathF.Floor(duration / 0.12f));

    public void PlayFillAeonDustBarSound() => UiManager.AddUiSound(SoundArchieve.inst.uiFillAeonDustBarProgress);

    public void DoRiftCollectButtonShow()
    {
        isShowingCollectButton = true;
        GameButton button = buttonCollectRiftReward;
        Tweens.Kill(button.Node);
        button.deltaScaleOnDown = 0f;
        button.Enabled = true;
        button.Node.Active = true;
        button.Node.Scale = Vector3.Zero;
        aeonToCollectParent.Y = 0f;
        new Sequence()
            .Append(button.Node.ScaleTo(1f, 0.3f).Ease(Ease.OutBack))
            .Append(aeonToCollectParent.MoveYTo(AEONS_UP, 0.2f).Ease(Ease.OutBack))
            .OnComplete(() => button.deltaScaleOnDown = PRESS)
            .For(button.Node)
            .Start();
    }

    public void DoRiftCollectButtonHide()
    {
        isShowingCollectButton = false;
        GameButton button = buttonCollectRiftReward;
        Tweens.Kill(button.Node);
        button.Enabled = false;
        button.deltaScaleOnDown = 0f;
        button.Node.ScaleTo(0f, 0.2f).Ease(Ease.InBack).OnComplete(() =>
        {
            button.Node.Active = false;
            button.deltaScaleOnDown = PRESS;
        });
    }
}
