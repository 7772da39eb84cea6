using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Begin anew and take mythstones along.</summary>
public partial class PanelPrestige : VhoBehaviour
{
    public GameButton buttonPrestige, buttonCancel, buttonMoreInfo, buttonLessInfo;
    public ButtonUpgradeAnim buttonMegaPrestige;
    public Label textTitle;
    public Label[] textMythstoneInfos, textMythstoneAmounts;
    public Label textTimePlayed, textTimePlayedAmount, textStage, textStageAmount, textWhenPrestigeYouLL, textRestart, textGetMythstones, textAmountPrestige, textAmountMegaPrestige;
    public Node bgPrestige, bgMegaPrestige, bgWarningParent, smallCanvasGroup, header1, header2, bigCanvasGroup;
    public Vector2 posBgPrestige;
    public Label prestigeInfoHeader, prestigeInfoYouKeepEverything, prestigeInfoButYouReset, prestigeInfoResetElemets, prestigeInfoWhyPrestige, prestigeInfoYouWillGetMyth, prestigeInfoLastInfo, prestigeInfoMythAmount;
    public float timer;
    public Curve warningButtonCurve, warningButtonCurve2;
    public MenuShowCurrency mythStoneCurrencyWidget, gemStoneCurrencyWidget;
    public Node popupRect, buttonsParent, paperBackground, lastRunParent;
    public Label lastRunHeader, lastRunTimePlayed, lastRunTimePlayedAmount, lastRunStage, lastRunStageAmount, lastRunMythstoneEarned, lastRunMythstoneEarnedAmount;
    public bool isShowingLastRunInfo, isShowingSmallWarningInfo;
    public float bigHeight = 1125f, evenBigHeight = 1225f, smallHeight = 925f, smallWithoutHeight = 1060f;
    public float buttonsYPosBig = 167f, buttonsYPosSmall = 380f, paperBigBottomDelta = 25f, paperSmallBottomDelta = 246f;
    public bool setLastRun, openBigInfo, closeBigInfo;

    public void InitStrings() { }

    public void SetSmallInfo() { }

    public void SetBigInfo() { }

    public void SetWithLastRunInfo() { }

    public void SetPreLastRunInfo() { }

    public void SetWithoutLastRunInfo() { }
}
