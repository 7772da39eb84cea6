using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Begin anew and take mythstones along.</summary>
public partial class PanelPrestige : VhoBehaviour, IFrameStep
{
    private const float WOBBLE_TIME = 3f;
    private const float WOBBLE_ANGLE = -20f;
    private const float FOLD_TIME = 0.2f;
    private const float OVERSHOOT_Y = -105f;

    /// <summary>The long info needs a longer frame, which moves up so that it stays in the middle.</summary>
    private const float FRAME_LONGER = 132f;
    private const float FRAME_HIGHER = 56f;

    private static readonly Vector2 smallInfoSize = new(755f, 399f);
    private static readonly Vector2 bigInfoSize = new(695f, 1120f);

    public GameButton buttonPrestige, buttonCancel, buttonMoreInfo, buttonLessInfo;
    public ButtonUpgradeAnim buttonMegaPrestige;
    public Label textTitle;
    public Label[] textMythstoneInfos, textMythstoneAmounts;
    public Label textTimePlayed, textTimePlayedAmount, textStage, textStageAmount, textWhenPrestigeYouLL, textRestart, textGetMythstones, textAmountPrestige, textAmountMegaPrestige;
    public Node bgPrestige, bgMegaPrestige, bgWarningParent, smallCanvasGroup, header1, header2, bigCanvasGroup;
    public Vector2 posBgPrestige;
    public Label prestigeInfoHeader, prestigeInfoYouKeepEverything, prestigeInfoButYouReset, prestigeInfoResetElemets, prestigeInfoWhyPrestige, prestigeInfoYouWillGetMyth, prestigeInfoLastInfo, prestigeInfoMythAmount;
    public float timer;
    public Curve warningButtonCurve = new((0f, 0f), (0.03f, 0.16f), (0.08f, 0.02f), (0.12f, 0.12f), (0.18f, 0f), (1f, 0f)) { Wrap = Wrap.Loop };
    public Curve warningButtonCurve2 = new((0f, 0f), (0.03f, 0.8f), (0.07f, -0.8f), (0.11f, 0.6f), (0.15f, -0.3f), (0.19f, 0f), (1f, 0f)) { Wrap = Wrap.Loop };
    public MenuShowCurrency mythStoneCurrencyWidget, gemStoneCurrencyWidget;
    public Node popupRect, buttonsParent, paperBackground, lastRunParent;
    public Label lastRunHeader, lastRunTimePlayed, lastRunTimePlayedAmount, lastRunStage, lastRunStageAmount, lastRunMythstoneEarned, lastRunMythstoneEarnedAmount;
    public bool isShowingLastRunInfo, isShowingSmallWarningInfo;
    public float bigHeight = 1125f, evenBigHeight = 1225f, smallHeight = 925f, smallWithoutHeight = 1060f;
    public float buttonsYPosBig = 167f, buttonsYPosSmall = 380f, paperBigBottomDelta = 25f, paperSmallBottomDelta = 246f;

    /// <summary>Requests for the next frame.</summary>
    public bool setLastRun, openBigInfo, closeBigInfo;

    private readonly Image frame;
    private Sequence? fold;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        posBgPrestige = bgPrestige.At;
        buttonMoreInfo.onClick = OpenBigInfo;
        buttonLessInfo.onClick = CloseBigInfo;
        textAmountPrestige.Width = textAmountMegaPrestige.Width = 140f;
        SetSmallInfo();
    }

    public void InitStrings()
    {
        textTitle.Text = LM.Get("UI_PRESTIGE_HEADER");
        textTimePlayed.Text = lastRunTimePlayed.Text = LM.Get("UI_PRESTIGE_TIME_PLAYED");
        textStage.Text = lastRunStage.Text = LM.Get("UNLOCK_REQ_LEAST_STAGE");
        buttonPrestige.text!.Text = LM.Get("UI_PRESTIGE");
        textMythstoneInfos[0].Text = LM.Get("UI_PRESTIGE_STAGES");
        textMythstoneInfos[1].Text = LM.Get("UI_PRESTIGE_ARTIFACT");
        buttonMegaPrestige.textUp.Text = GameMath.GetDoubleString(Simulator.PRESTIGE_REWARD_MULT_COST);
        buttonMegaPrestige.textDown.Text = LM.Get("UI_MEGA_PRESTIGE");
        textWhenPrestigeYouLL.Text = LM.Get("UI_PRESTIGE_SHORT_DESC");
        textRestart.Text = LM.Get("UI_PRESTIGE_YOU_WILL_RESTART");
        textGetMythstones.Text = LM.Get("UI_PRESTIGE_YOU_GET_MYTH");
        prestigeInfoHeader.Text = LM.Get("UI_PRESTIGE_INFO_HEADER");
        prestigeInfoYouKeepEverything.Text = LM.Get("UI_PRESTIGE_YOU_KEEP");
        prestigeInfoButYouReset.Text = LM.Get("UI_PRESTIGE_YOU_RESTART");
        prestigeInfoResetElemets.Text = string.Join('\n', LM.Get("UI_PRESTIGE_STAGE_PROGRESS"), LM.Get("UI_PRESTIGE_HERO_LEVELS"), LM.Get("UI_PRESTIGE_GOLD"));
        prestigeInfoWhyPrestige.Text = LM.Get("UI_PRESTIGE_WHY");
        prestigeInfoYouWillGetMyth.Text = LM.Get("UI_PRESTIGE_YOU_WILL_GET_MYTH");
        prestigeInfoLastInfo.Text = LM.Get("UI_PRESTIGE_INFO_DESC");
        buttonLessInfo.text!.Text = LM.Get("UI_OKAY");
        lastRunHeader.Text = LM.Get("UI_PRESTIGE_LASTRUN_HEADER");
        lastRunMythstoneEarned.Text = LM.Get("UI_PRESTIGE_MYTHSTONE_EARNED");
    }

    public override void VhoUpdate(float dt)
    {
        timer = (timer + dt) % WOBBLE_TIME;
        float growth = warningButtonCurve.At(timer / WOBBLE_TIME);
        buttonMoreInfo.Node.Scale = new Vector3(1f + growth, 1f + growth, 2f);
        buttonMoreInfo.Node.Rotation = WOBBLE_ANGLE * warningButtonCurve2.At(timer / WOBBLE_TIME);
    }

    public void Step(float dt)
    {
        if (setLastRun)
            SetWithLastRunInfo();
        if (openBigInfo)
            OpenBigInfo();
        if (closeBigInfo)
            CloseBigInfo();
        setLastRun = openBigInfo = closeBigInfo = false;
    }

    public void SetSmallInfo()
    {
        fold?.Kill();
        ShowInfo(false);
        StretchFrame(0f);
        bgWarningParent.Size = smallInfoSize;
    }

    public void SetBigInfo()
    {
        fold?.Kill();
        ShowInfo(true);
        StretchFrame(1f);
        bgWarningParent.Size = bigInfoSize;
    }

    private void ShowInfo(bool isBig)
    {
        buttonMoreInfo.Node.Active = header1.Active = smallCanvasGroup.Active = !isBig;
        header2.Active = bigCanvasGroup.Active = isBig;
        smallCanvasGroup.Alpha = isBig ? 0f : 1f;
        bigCanvasGroup.Alpha = isBig ? 1f : 0f;
    }

    public void SetWithoutLastRunInfo() => SetLayout(false, true, smallWithoutHeight, buttonsYPosBig, paperBigBottomDelta, -110f);

    public void SetPreLastRunInfo() => SetLayout(true, true, evenBigHeight, buttonsYPosSmall, paperSmallBottomDelta, 6f);

    public void SetWithLastRunInfo() => SetLayout(true, false, smallHeight, buttonsYPosSmall, paperSmallBottomDelta, -150f);

    private void SetLayout(bool hasLastRun, bool hasWarning, float height, float buttonsY, float paperBottom, float warningY)
    {
        isShowingLastRunInfo = hasLastRun;
        isShowingSmallWarningInfo = hasWarning;
        popupRect.Height = height;
        buttonsParent.Y = buttonsY;
        paperBackground.OffsetMin = paperBackground.OffsetMin with { Y = paperBottom };
        smallCanvasGroup.Active = bgWarningParent.Active = hasWarning;
        lastRunParent.Active = hasLastRun;
        washing.Active = !hasWarning;
        bgWarningParent.Y = warningY;
        PlaceMoreInfo();
    }

    public void OpenBigInfo()
    {
        fold?.Kill();
        buttonMoreInfo.Node.Active = false;
        bigCanvasGroup.Active = bgWarningParent.Active = true;
        fold = new Sequence()
            .Insert(0f, smallCanvasGroup.FadeTo(0f, FOLD_TIME))
            .Insert(0f, bgWarningParent.SizeTo(bigInfoSize, FOLD_TIME).Ease(Ease.InOutCirc))
            .Insert(0f, HeightTo(bigHeight))
            .Insert(0f, StretchFrameTo(1f))
            .Insert(0f, bgWarningParent.MoveYTo(OVERSHOOT_Y, FOLD_TIME))
            .Call(0.1f, () => SwapHeaders(true))
            .Insert(0.1f, bigCanvasGroup.FadeTo(1f, FOLD_TIME))
            .OnComplete(() => smallCanvasGroup.Active = false)
            .Start();
    }

    public void CloseBigInfo()
    {
        fold?.Kill();
        bool vanishes = isShowingLastRunInfo && !isShowingSmallWarningInfo;
        if (!vanishes)
            smallCanvasGroup.Active = true;
        fold = new Sequence().Insert(0f, bigCanvasGroup.FadeTo(0f, 0.1f)).Insert(0f, StretchFrameTo(0f));
        if (vanishes)
        {
            fold.Insert(0f, bgWarningParent.SizeTo(smallInfoSize with { Y = 0f }, FOLD_TIME).Ease(Ease.OutSine)).Insert(0f, HeightTo(smallHeight));
        }
        else
        {
            fold.Insert(0f, bgWarningParent.MoveYTo(isShowingLastRunInfo ? 6f : OVERSHOOT_Y, FOLD_TIME))
                .Insert(0f, HeightTo(isShowingLastRunInfo ? evenBigHeight : smallWithoutHeight))
                .Insert(0f, bgWarningParent.SizeTo(smallInfoSize, FOLD_TIME).Ease(Ease.OutBack));
        }
        fold.Call(0.1f, () => SwapHeaders(false))
            .Insert(0.1f, smallCanvasGroup.FadeTo(1f, FOLD_TIME))
            .OnComplete(() =>
            {
                bigCanvasGroup.Active = false;
                bgWarningParent.Active = !vanishes;
                buttonMoreInfo.Node.Active = true;
            })
            .Start();
    }

    private void SwapHeaders(bool isBig)
    {
        header1.Active = !isBig;
        header2.Active = isBig;
    }

    // What lies behind the long info would look out at its sides.
    private void StretchFrame(float part)
    {
        frame.OffsetMin = new Vector2(0f, -FRAME_LONGER * part);
        popupRect.Y = FRAME_HIGHER * part;
        float bottom = isShowingLastRunInfo ? paperSmallBottomDelta : paperBigBottomDelta;
        paperBackground.OffsetMin = paperBackground.OffsetMin with { Y = float.Lerp(bottom, paperBigBottomDelta - FRAME_LONGER, part) };
        buttonsParent.Active = part < 1f;
        lastRunParent.Active = isShowingLastRunInfo && part < 1f;
    }

    private EasedTween StretchFrameTo(float part) =>
        Tweens.To(() => frame.OffsetMin.Y / -FRAME_LONGER, StretchFrame, part, FOLD_TIME).For(frame);

    private EasedTween HeightTo(float height) =>
        Tweens.To(() => popupRect.Height, value => popupRect.Height = value, height, FOLD_TIME).For(popupRect);
}
