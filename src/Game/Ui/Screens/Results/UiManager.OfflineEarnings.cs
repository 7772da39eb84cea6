namespace Ui;

// The popup with what the time away brought.
public partial class UiManager
{
    /// <summary>Nothing is asked while the gold rains.</summary>
    private const float TIME_TO_ENJOY = 6f;

    /// <summary>Until all of it has flown into the purse; then come other rewards, and lessons.</summary>
    private const float GOLD_RAIN = 4f;

    private double shownOfflineGold;

    private void InitOfflineEarnings() => panelOfflineEarnings.gameButton.onClick = OnClickedCollectOfflineEarnings;

    private void UpdateOfflineEarningsScreen(World activeWorld, float dt)
    {
        // More comes in when the computer sleeps with the popup open.
        if (!stateJustChanged && activeWorld.offlineGold <= shownOfflineGold)
            return;
        shownOfflineGold = activeWorld.offlineGold;
        PanelOfflineEarnings panel = panelOfflineEarnings;
        panel.textMode.Text = GetModeName(sim.currentGameMode);
        panel.textGold.Text = GameMath.GetDoubleString(activeWorld.offlineGold);
        if (sim.hasCompass)
            ShowProgress(panel, activeWorld);
        else
            ShowWayToCompass(panel);
        panel.SetSpriteProgress(sim.hasCompass, sim.currentGameMode == GameMode.CRUSADE);
    }

    private void ShowProgress(PanelOfflineEarnings panel, World activeWorld)
    {
        int stages = ChallengeStandard.GetStageNo(activeWorld.offlineWaveProgression);
        panel.textStageInfo.Text = LM.Get(
            sim.compassDisabled ? "UI_OFFLINE_STAGE_COMPASS_DISABLED_DESC" : stages > 0 ? "UI_OFFLINE_STAGE_DESC" : "UI_OFFLINE_NO_STAGE_DESC");
        panel.textReward.Text = LM.Get("UI_OFFLINE_REWARD_DESC");
        panel.textStage.Text = stages > 0 ? string.Format(LM.Get("UI_OFFLINE_STAGE"), "<size=60>" + stages + "</size>") : "";
    }

    private void ShowWayToCompass(PanelOfflineEarnings panel)
    {
        int stage = Simulator.unlockCompass.GetReqAmount();
        panel.textStageNo.Text = stage.ToString();
        panel.textStageInfo.Text = string.Format(LM.Get("UI_OFFLINE_UNLOCK_COMPASS"), stage, "<color=#40331EFF>" + LM.Get("UI_OFFLINE_COMPASS") + "</color>");
        panel.textReward.Text = LM.Get("UI_OFFLINE_REWARD_DESC2");
    }

    public void OnClickedCollectOfflineEarnings()
    {
        state = UiState.NONE;
        checkImmidiateStateTimer = -TIME_TO_ENJOY;
        untilNextReward = GOLD_RAIN;
        command = new UiCommandCollectOfflineEarnings();
    }
}
