namespace Ui;

// The popup that hands over the reward of an unlock.
public partial class UiManager
{
    private const float BEFORE_CLAIM = 1f;
    private const float FADE = 0.75f;

    /// <summary>After a night away many rewards are due; the fight, and the way to a page, are there in between.</summary>
    private const float BETWEEN_REWARDS = 2f;

    private float untilNextReward;

    private void UpdateModeUnlockRewardScreen(float dt)
    {
        PanelChallengeWin panel = panelUnlockReward;
        if (stateJustChanged && unlockAboutToBeCollected is { } unlock)
            ShowUnlockReward(panel, unlock);
        if (!panel.fadingOut)
        {
            panel.timer += dt;
            return;
        }
        panel.timer -= dt;
        if (panel.timer >= 0f || !panel.returnToStateAfterFadeOut)
            return;
        untilNextReward = BETWEEN_REWARDS;
        checkImmidiateStateTimer = -TIME_TO_ENJOY;
        state = panel.stateToReturnTo;
    }

    private void ShowUnlockReward(PanelChallengeWin panel, Unlock unlock)
    {
        panel.textTitle.Text = string.Format(LM.Get("UNLOCK_REWARD_STAGE_COMPLETED"), unlock.GetReqInt());
        // Refreshed more than once, said only once.
        if (unlock.reward is UnlockRewardGameModeCrusade && panel.timer == 0f)
            sounds.Add(new SoundEventUiVoiceSimple(SoundArchieve.inst.voGreenManTimeChallengeUnlock, HeroIds.GREEN_MAN, 1f));
        panel.textNextReward.Text = LM.Get(unlock.reward switch
        {
            UnlockRewardHero => "UI_UNLOCK_CLAIM_HERO",
            UnlockRewardCompass => "UI_UNLOCK_CLAIM_COMPASS",
            _ => "UI_UNLOCK_CLAIM_REWARD",
        });
        panel.SetRewardDetails(unlock, this);
    }

    public void OnClickedPanelUnlockCollect()
    {
        PanelChallengeWin panel = panelUnlockReward;
        if (panel.timer < BEFORE_CLAIM || panel.fadingOut || unlockAboutToBeCollected is not { } unlock)
            return;
        bool isGameMode = unlock.reward is UnlockRewardGameMode;
        if (isGameMode)
            GoToNewMode(unlock.reward!);
        else
            panel.stateToReturnTo = unlock.reward is UnlockRewardMerchant ? UiState.MODE : UiState.NONE;
        if (unlock.reward is UnlockRewardHero { heroId: HeroIds.SAM })
            sim.shouldAskForRate = true;
        // The curtain opens the hub by itself.
        panel.returnToStateAfterFadeOut = !isGameMode;
        panel.fadingOut = true;
        panel.timer = FADE;
        panel.FadeOut();
        command = new UiCommandUnlockCollectReward { unlock = unlock };
        // Its texts stay while it fades.
        stateJustChanged = false;
        AddUiSound(SoundArchieve.inst.uiPopupDisappear);
    }

    private void GoToNewMode(UnlockReward reward)
    {
        const float BEFORE_UNLOCK = 0.6f;
        switch (reward)
        {
            case UnlockRewardGameModeCrusade: panelHub.buttonGameModeCrusade.StartUnlockAnim(BEFORE_UNLOCK); break;
            case UnlockRewardGameModeRift: break;
            default: throw new NotImplementedException();
        }
        panelTransitionSpine.StartAnim(UiState.HUB);
        TutorialManager.UnlockedGameMode();
    }
}
