namespace Ui;

// The hub's three buttons that lead into the modes.
public partial class UiManager
{
    // What each button's line tells, by game mode.
    private readonly Shown<(bool, bool, int, int)>[] shownProgress = new Shown<(bool, bool, int, int)>[4];

    private void SetModeButton(ButtonGameMode button, GameMode gameMode)
    {
        button.buttonInfo.onClick = () =>
        {
            if (button.IsInfoEnabled())
                CloseModeInfo(button);
            else
                OpenModeInfo(button);
        };
        button.gameButton.onClick = () =>
        {
            if (button.IsInfoEnabled())
                CloseModeInfo(button);
            else
                OnClickedGameMode(gameMode);
        };
    }

    private static void OpenModeInfo(ButtonGameMode button)
    {
        button.Enableinfo();
        AddUiSound(SoundArchieve.inst.uiToggleOn);
    }

    private static void CloseModeInfo(ButtonGameMode button)
    {
        button.Disableinfo();
        AddUiSound(SoundArchieve.inst.uiToggleOff);
    }

    public ButtonGameMode GetButtonGameMode(GameMode mode) => mode switch
    {
        GameMode.STANDARD => panelHub.buttonGameModeStandard,
        GameMode.CRUSADE => panelHub.buttonGameModeCrusade,
        GameMode.RIFT => panelHub.buttonGameModeRift,
        _ => throw new NotImplementedException(),
    };

    private void UpdateGameModeButton(Simulator sim, GameMode mode)
    {
        ButtonGameMode button = GetButtonGameMode(mode);
        World world = sim.GetWorld(mode);
        bool isUnlocked = sim.IsModeUnlocked(mode);
        button.panelGlobalBonus.ShowCharms(hasRifts: sim.IsModeUnlocked(GameMode.RIFT));
        button.gameButton.interactable = isUnlocked && !world.isCompleted && !button.unlockAnimationPlaying;
        button.buttonInfo.Node.Active = isUnlocked;
        button.state = !isUnlocked ? ButtonGameMode.State.LOCKED : sim.IsActiveMode(mode) ? ButtonGameMode.State.SELECTED : ButtonGameMode.State.NONE;
        if (!isUnlocked && stateJustChanged)
            button.textLock.Text = world.unlockMode!.GetReqString();
        ShowProgress(button, mode, world);
        if (mode == GameMode.RIFT)
            UpdateRiftQuest(button);
        if (stateJustChanged)
            ShowCollectedUnlocks(button, mode, world);
    }

    private void ShowProgress(ButtonGameMode button, GameMode mode, World world)
    {
        Challenge challenge = world.activeChallenge;
        bool isRunning = sim.IsGameModeInAction(mode);
        bool isCompleted = mode != GameMode.STANDARD && world.isCompleted;
        float left = challenge is ChallengeTime timed ? timed.dur - timed.timeCounter : 0f;
        if (!shownProgress[(int)mode].Changes((isCompleted, isRunning, challenge.GetTotWave(), (int)MathF.Floor(left))))
            return;
        button.goldString = isCompleted ? LM.Get("CHALLENGE_COMPLETED")
            : !isRunning ? LM.Get("TO_PREPERE")
            // Before stage 1 there is no other to name.
            : challenge is ChallengeStandard start && start.GetStageNumber() == 0 ? GetWaveName(start)
            : mode == GameMode.STANDARD ? sim.GetCurrentStage(mode) + " " + challenge.GetWaveProgress()
            : challenge.GetWaveProgress() + " " + GameMath.GetTimeString(left);
    }

    private void ShowCollectedUnlocks(ButtonGameMode button, GameMode mode, World world)
    {
        int collected = sim.GetGameModeNumCollectedUnlocks(mode);
        int total = sim.GetGameModeTotNumUnlocks(mode);
        button.text.Text = GetModeName(mode);
        button.barUnlocks.SetScale(collected / (float)total);
        string text = LM.Get(mode == GameMode.STANDARD ? "UI_HUB_QUESTS" : "UI_HUB_CHALLENGES");
        button.textBarUnlocks.Text = string.Format(text, collected, total);
    }
}
