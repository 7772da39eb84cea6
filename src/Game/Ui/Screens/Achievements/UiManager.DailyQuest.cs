namespace Ui;

// Today's quest: its board, the question before another one, and the way there from the battle.
public partial class UiManager
{
    private Shown<(DailyQuest, int)> shownDailyQuest;
    private Shown<(bool, int)> shownDailyWait;

    private void UpdateDailyQuest(PanelDailyQuest panel)
    {
        panel.parentDailyQuest.Active = panel.textHeader.Active = sim.dailyQuest != null;
        panel.parentComeBack.Active = sim.dailyQuest == null;
        if (sim.dailyQuest is not { } quest)
        {
            ShowDailyWait(panel);
            return;
        }
        panel.buttonCollect.interactable = sim.CanCollectDailyQuest();
        panel.buttonSkip.Node.Active = !panel.buttonCollect.interactable;
        if (!shownDailyQuest.Changes((quest, quest.progress)))
            return;
        int progress = Math.Min(quest.progress, quest.goal);
        panel.textQuest.Text = quest.GetQuestString();
        panel.textProgress.Text = progress + " / " + quest.goal;
        panel.textCollectAmount.Text = GameMath.GetDoubleString(quest.reward.amount);
        panel.barProgress.SetProgress(progress / (float)quest.goal);
    }

    private void ShowDailyWait(PanelDailyQuest panel)
    {
        bool isTimeReady = TrustedTime.IsReady();
        double timeLeft = isTimeReady
            ? Math.Max(0.0, DailyQuest.GetTimeBetweenQuests() - GameMath.DeltaTimeInSecs(TrustedTime.Get(), sim.dailyQuestCollectedTime))
            : 0.0;
        if (!shownDailyWait.Changes((isTimeReady, (int)timeLeft)))
            return;
        panel.textComeBack.Text = isTimeReady
            ? string.Format(LM.Get("DAILY_QUEST_COME_BACK"), Wuxe.SizeText(GameMath.GetTimeString(timeLeft), 60))
            : LM.Get("UI_ACHIEVEMENTS_DAILY_SERVER_WARNING");
    }

    public void OnClickedDailyCollect()
    {
        if (!sim.CanCollectDailyQuest())
            return;
        command = new UiCommandCollectDailyQuest
        {
            startPos = panelAchievements.panelDailyQuest.buttonCollect.Node.Position,
            invPos = panelAchievements.menuShowCurrencyAeon.GetCurrencyPosition(),
        };
    }

    public void OnClickedDailySkip()
    {
        panelGeneralPopup.hasConsuming = true;
        panelGeneralPopup.SetDetails(
            PanelGeneralPopup.State.HUB_DAILY_SKIP, LM.Get("DAILY_QUEST_SKIP_POPUP_TITLE"), LM.Get("DAILY_QUEST_SKIP_POPUP_DESC"), true,
            SkipDaily, LM.Get("UI_SKIP"), () => GoTo(UiState.HUB_ACHIEVEMENTS, SoundArchieve.inst.uiTabSwitch), LM.Get("UI_CANCEL"));
        GoTo(UiState.GENERAL_POPUP, SoundArchieve.inst.uiTabSwitch);
    }

    private void SkipDaily()
    {
        command = new UiCommandSkipDaily();
        GoTo(UiState.HUB_ACHIEVEMENTS, SoundArchieve.inst.uiWorldUpgrade);
        panelAchievements.panelDailyQuest.Wipe();
    }

    private void UpdateSkipQuestion()
    {
        ButtonUpgradeAnim yes = panelGeneralPopup.buttonYesCurrency;
        yes.gameButton.interactable = sim.CanSkipDailyQuest();
        if (stateJustChanged)
            yes.textUp.Text = GameMath.GetDoubleString(sim.GetSkipDailyCost());
    }

    public void OnClickedDailyQuestWidget()
    {
        sounds.Add(new SoundEventCancelAll());
        panelAchievements.lastState = UiState.NONE;
        panelAchievements.lastGameMode = sim.currentGameMode;
        panelTransitionSpine.StartAnim(UiState.HUB_ACHIEVEMENTS);
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
    }
}
