namespace Core;

/// <summary>The frame loop: the only place where time enters the game.</summary>
public partial class Main
{
    public const int SLEEP_TIMEOUT = 60;
    public const float SOFT_SAVE_COOLDOWN = 5f;

    public static Main instance;
    public static bool hasEverHadPlayfabTime;
    public static DateTime lastOfflineEarnedTime = DateTime.MaxValue;
    public static PlayfabManager.RewardData? rewardToClaim;
    public static bool dontTryAuth;
    public static bool dontAskForAuthenticatingPopup;
    public static bool dontStoreAuthenticate;
    public static bool hardReset;

    public UiManager uiManager;
    public RenderManager renderManager;
    public SoundManager soundManager;
    public ParsedLoc parsedLoc;
    public Simulator sim;
    public Taps taps;
    public double localSaveDataLifetime;
    public string DEBUGerror = "";
    public bool justTriedSaving;
    public ScreenRes lastResolution;
    public float autoClickerDetection;
    public float softSaveTimer;

    public Simulator GetSim() => sim;
    public void StartUp() => throw new NotImplementedException();
    public void StepFrame() => throw new NotImplementedException();
    public void OnAppQuit() => throw new NotImplementedException();
    public void OnAppFocus(bool focus) => throw new NotImplementedException();
    public void OnAppPause(bool paused) => throw new NotImplementedException();
    public void UpdateSim(float dt) => throw new NotImplementedException();
    public void TrySave() => throw new NotImplementedException();
    public void SetNotifitifications() => throw new NotImplementedException();
    public static void SetAppSleep(Simulator sim) => throw new NotImplementedException();
    public void ToggleSound() => throw new NotImplementedException();
    public void ToggleMusic() => throw new NotImplementedException();
    public void ChangeUiState(UiState state) => throw new NotImplementedException();
}
