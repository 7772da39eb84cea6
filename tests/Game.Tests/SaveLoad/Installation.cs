using Engine.Host;
using Engine.Storage;

namespace Tests;

/// <summary>One copy of the program on one machine. Several take turns in the test's process.</summary>
internal sealed class Installation : IDisposable
{
    private readonly ProcessState before;
    private readonly Preferences store;
    private readonly string cloud;
    private ProcessState own;

    public readonly Main main = new() { uiManager = new(), soundManager = new() };

    /// <param name="fresh">A process in which nothing has happened yet.</param>
    public Installation(ProcessState fresh, string home, string cloud)
    {
        before = fresh;
        this.cloud = cloud;
        fresh.PutBack();
        Outside.Preferences = store = Preferences.Open(home);
        Outside.Backend = new LocalBackend(cloud);
        Outside.GameService = new LocalGameService(cloud);
        Main.instance = main;
        main.LoadStoredGame();
        own = ProcessState.Take();
    }

    public float LifeTime => (float)main.localSaveDataLifetime;

    /// <summary>What the screens would tell next.</summary>
    public string? ReplacedFile { get; private set; }

    /// <summary>What the cloud held after the last <see cref="SaveWhileAsking"/>.</summary>
    public SaveData? CloudSave { get; private set; }

    public void Dispose() => store.Dispose();

    /// <summary>Logs in as after a start or a sleep, and plays until the backend has had its say.</summary>
    public void Resume(float secondsOfPlay) => Run(secondsOfPlay, () =>
    {
        FrameTasks.Run(main.InitPlayfab());
        MoveMouse();
    });

    /// <summary>Plays on as a program that was only hidden.</summary>
    public void Play(float seconds) => Run(seconds, MoveMouse);

    /// <summary>Stands open with nobody in front of it.</summary>
    public void RunAlone(float seconds) => Run(seconds, () => { });

    /// <summary>Saves while the answer about the cloud's game is still on its way.</summary>
    public void SaveWhileAsking() => Run(0f, () =>
    {
        main.CheckPlayfabData();
        main.TrySave();
        WaitForBackend();
        CloudSave = SaveLoadManager.Load(File.ReadAllText(Path.Combine(cloud, "player", "save.txt")));
    });

    private static void MoveMouse() => Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Moved, default, false));

    private void Run(float seconds, Action begin)
    {
        own.PutBack();
        begin();
        Step(seconds);
        WaitForBackend();
        main.OnAppFocus(false);
        WaitForBackend();
        ReplacedFile = SaveLoadManager.replacedFile;
        own = ProcessState.Take();
        before.PutBack();
    }

    private void WaitForBackend()
    {
        const int QUIET_FRAMES = 30;
        for (int quiet = 0; quiet < QUIET_FRAMES; quiet++)
        {
            Step(0.02f);
            if (Outside.Backend.IsBusy)
                quiet = 0;
        }
    }

    private void Step(float seconds)
    {
        Clock.Advance(seconds);
        // Without a window some of a frame's parts fail, which must not matter here.
        Log.Guard(main.StepFrame);
        Input.BeginFrame();
        Thread.Sleep(1);
        FrameTasks.Resume();
    }
}
