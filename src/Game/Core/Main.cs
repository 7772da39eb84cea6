using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Engine.Sound;

namespace Core;

/// <summary>
/// The frame loop: the only place where time enters the game. The host calls <see cref="StartUp"/> once,
/// <see cref="StepFrame"/> every frame, and tells when the player leaves and comes back.
/// </summary>
public partial class Main
{
    /// <summary>Seconds until the screen sleeps, when the player lets it.</summary>
    public const int SLEEP_TIMEOUT = 60;

    /// <summary>Seconds from a world's wish to be saved to the save.</summary>
    public const float SOFT_SAVE_COOLDOWN = 5f;

    private const float LONGEST_MODEL_STEP = 1f;

    public static Main instance;

    /// <summary>Set by the options screen; the next model step deletes the game.</summary>
    public static bool hardReset;

    public UiManager uiManager;
    public RenderManager renderManager;
    public SoundManager soundManager;
    public Stage stage;
    public ParsedLoc parsedLoc;
    public Simulator sim;
    public Taps taps = new();

    /// <summary>The first error of the run.</summary>
    public string DEBUGerror = "";

    // The parts of a frame that must not keep each other from running.
    private readonly Action[] frameParts;
    private ScreenRes lastResolution;
    private float frameTime;

    public Main() => frameParts = [StepModel, UpdateRender, StepTweens, StepUi, StepSound];

    public Simulator GetSim() => sim;

    public void StartUp()
    {
        DConsole.DLogConsole.Kill();
        instance = this;
        LM.Initialize(parsedLoc);
        PlayfabManager.LoadCachedTitleData();
        FacebookInitAndActivate();
        FrameTasks.Run(InitPlayfab());
        LoadStoredGame();
        ApplyOptions();
        uiManager.Init(sim, soundManager);
        uiManager.ReceivePickups(renderManager);
        StoreManager.CancelNotifications();
        ApplyResolution();
        Cheats.stopwatch.Stop();
        Cheats.totalLoadTime = Cheats.stopwatch.ElapsedMilliseconds / 1000f;
        AdjustTracker.TrackAppLaunch(!SaveLoadManager.HasSave());
    }

    public void StepFrame()
    {
        justTriedSaving = false;
        frameTime = Clock.Delta;
        CountPlayTime(frameTime);
        if (IsAdShowing())
            return;
        AdvanceClocks(frameTime);
        if (ScreenRes.GetCurrentRes() != lastResolution)
            Log.Guard(ApplyResolution);
        foreach (Action part in frameParts)
        {
            try
            {
                part();
            }
            catch (Exception e)
            {
                OnFrameError(e);
            }
        }

        if (Clock.FrameCount % 120 == 0)
            SetAppSleep(sim);
        SaveWhenDue(frameTime);
        // The window may have been minimised before the time was known.
        if (!areNotesPlanned && !Desktop.IsShown && TrustedTime.IsReady())
            Log.Guard(SetNotifitifications);
        if (PlayfabManager.checkForPlayfabData && Clock.UnscaledTime >= cloudCheckPausesUntil)
        {
            PlayfabManager.checkForPlayfabData = false;
            CheckPlayfabData();
        }
    }

    // The game is muted and stands still behind a video.
    private static bool IsAdShowing()
    {
        if (RewardedAdManager.inst is not { } ads)
            return false;
        ads.Advance();
        AudioListener.Volume = ads.IsWatchingAnyAd() ? 0f : 1f;
        return ads.IsWatchingAnyAd();
    }

    private static void AdvanceClocks(float dt)
    {
        TrustedTime.Increment(dt);
        if (lastOfflineEarnedTime != DateTime.MaxValue)
        {
            lastOfflineEarnedTime = lastOfflineEarnedTime.AddSeconds(dt);
        }
        else if (TrustedTime.IsReady())
        {
            // From now on time away is paid, beginning with the first night.
            MarkEarned();
        }
    }

    private void OnFrameError(Exception e)
    {
        RecordError("Error at Main.Update:", e);
        Log.Error(e);
    }

    private void RecordError(string where, Exception e)
    {
        if (DEBUGerror.Length == 0)
            DEBUGerror = where + "\n" + e.Message + "\n" + e.StackTrace;
    }

    private void StepModel()
    {
        ScreenClock.frameTime = frameTime;
        bool isPaused = TutorialManager.IsPaused();
        UpdateTaps();
        UpdateSim(isPaused ? 0f : frameTime);
    }

    private void StepTweens() => Tweens.Advance(frameTime, Clock.UnscaledDelta);
    private void StepUi() => UpdateUi(frameTime);
    private void StepSound() => UpdateSound(frameTime);

    /// <summary>Takes the player's pending request and runs one model step.</summary>
    public void UpdateSim(float dt)
    {
        if (hardReset)
            DeleteGame();
        UiCommand? command = uiManager.GetCommand();
        command?.Apply(this);
        sim.Update(GameMath.Clamp(dt, 0f, LONGEST_MODEL_STEP), taps, command);
    }

    public void UpdateRender()
    {
        if (uiManager.IsUiCoveringGame())
        {
            renderManager._sceneRenderers.Active = false;
            renderManager.RenderDrops(sim, sim.activeWorld);
        }
        else
        {
            renderManager._sceneRenderers.Active = true;
            renderManager.Render(sim, sim.activeWorld);
        }
    }

    public void UpdateUi(float dt)
    {
        uiManager.UpdateUi(dt, sim, taps);
        // Only now is it known what this frame shows.
        renderManager._scene.Active = !uiManager.IsUiHidingPlace();
    }

    private void UpdateSound(float dt)
    {
        if (sim.setSoundsMute != soundManager.muteSounds)
            ToggleSound();
        if (sim.setMusicMute != soundManager.muteMusic)
            ToggleMusic();
        if (!soundManager.muteSounds)
        {
            if (!uiManager.IsInHubMenus())
                Play(sim.GetActiveWorldSounds());
            Play(UiManager.sounds);
        }

        sim.ClearSounds();
        UiManager.sounds.Clear();
        soundManager.SetVolumeGameplay(uiManager.IsAnyUiShown() ? 0.1f : 1f);
        soundManager.UpdateSound(sim.GetActiveWorldTotalTimeSpeedFactor() * dt);
    }

    private void Play(List<SoundEvent> events)
    {
        for (int i = 0; i < events.Count; i++)
            soundManager.ApplyEvent(events[i]);
    }

    public void ToggleSound()
    {
        soundManager.muteSounds = !soundManager.muteSounds;
        if (soundManager.muteSounds)
            soundManager.CancelAllExceptMusic();
        sim.setSoundsMute = soundManager.muteSounds;
    }

    public void ToggleMusic()
    {
        soundManager.muteMusic = !soundManager.muteMusic;
        if (soundManager.muteMusic)
        {
            soundManager.CancelBy("music");
            soundManager.CancelBy("musicBoss");
        }
        else
        {
            soundManager.PlayMusic(uiManager, sim);
        }

        sim.setMusicMute = soundManager.muteMusic;
    }

    private void ApplyResolution()
    {
        lastResolution = ScreenRes.GetCurrentRes();
        renderManager.OnScreenSizeChanged(lastResolution);
        uiManager.OnScreenSizeChanged(lastResolution);
    }

    private void ApplyOptions()
    {
        Screen.TargetFrameRate = sim.prefers30Fps ? 30 : 60;
        SetAppSleep(sim);
    }

    public static void SetAppSleep(Simulator sim) => Screen.SleepTimeout = sim.appNeverSleep ? Screen.NEVER_SLEEP : SLEEP_TIMEOUT;

    public void ChangeUiState(UiState state) => uiManager.state = state;
}
