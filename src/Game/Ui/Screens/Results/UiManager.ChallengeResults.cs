namespace Ui;

// The scrolls that tell how a challenge ended.
public partial class UiManager
{
    private const float IGNORES_TAPS = 1f;
    private const float FADES_OUT = 0.75f;

    private Shown<(Challenge, bool)> shownWin;
    private Shown<(Challenge, int)> shownLoss;

    // Asked in every frame in which the scroll is open.
    private void OnChallengeWin()
    {
        PanelChallengeWin panel = panelChallengeWin;
        World world = sim.activeWorld;
        if (world.gameMode is not (GameMode.CRUSADE or GameMode.RIFT))
            throw new InvalidOperationException("Wrong game mode");
        if (world.activeChallenge is not ChallengeTime challenge)
            throw new NotImplementedException();
        if (!shownWin.Changes((challenge, challenge.unlock.isCollected)))
            return;
        panel.textNextReward.Text = LM.Get("UI_UNLOCK_REWARD");
        panel.textTime.Text = GameMath.GetTimeString(challenge.dur);
        panel.textChallenge.Text = challenge.unlock.GetReqString();
        if (challenge is ChallengeRift rift)
        {
            if (rift.unlock.isCollected)
                panel.SetDustReward(rift.riftPointReward);
            else
                panel.SetRewardDetails(rift.unlock, this);
            return;
        }
        panel.textSecondaryReward.Active = false;
        panel.SetRewardDetails(challenge.unlock, this);
    }

    private void UpdateChallengeWinScreen(float dt)
    {
        PanelChallengeWin panel = panelChallengeWin;
        panel.timer += panel.fadingOut ? -dt : dt;
        if (panel.fadingOut && panel.timer < 0f)
            state = UiState.NONE;
    }

    private void OnClickedChallengeWinCollect()
    {
        if (panelChallengeWin.timer < IGNORES_TAPS)
            return;
        command = new UiCommandChallengeWinLose { isWin = true };
        panelChallengeWin.FadeOut();
        if (sim.activeWorld.activeChallenge is ChallengeRift rift)
        {
            // The hub shows how the dust comes in.
            if (rift.unlock.isCollected)
                panelHub.riftPointToAnimate = rift.riftPointReward;
            if (rift.unlock.reward is UnlockRewardAeonDust dust)
                panelHub.riftPointToAnimate = dust.amount;
        }
        panelChallengeWin.fadingOut = true;
        panelChallengeWin.timer = FADES_OUT;
        AddUiSound(SoundArchieve.inst.uiUnlockPopup);
    }

    private void OnChallengeLose()
    {
        if (sim.activeWorld.activeChallenge is not ChallengeTime challenge)
            throw new NotImplementedException();
        if (!shownLoss.Changes((challenge, challenge.GetTotWave())))
            return;
        panelChallengeLose.SetProgress(challenge.GetTotWave(), challenge.GetTargetTotWave());
        panelChallengeLose.textTimeToTryAgain.Text = GameMath.GetTimeString(0f);
    }

    private void OnClickedChallengeLoseOk()
    {
        PanelChallengeLose panel = panelChallengeLose;
        if (panel.timer < IGNORES_TAPS || panel.fadingOut)
            return;
        command = new UiCommandChallengeWinLose { isWin = false };
        panel.fadingOut = true;
        panel.FadeOut(() =>
        {
            // The hub may have opened meanwhile.
            if (state == UiState.CHALLENGE_LOSE)
                state = UiState.NONE;
        });
        AddUiSound(SoundArchieve.inst.uiPopupDisappear);
    }
}
