using Engine.Drawing;
using Engine.Host;
using Engine.Rigs;
using Engine.Scene;
using Engine.Sound;
using SkiaSharp;

/// <summary>Carries the host's frames and events to the loading picture and then to the game.</summary>
public sealed class Shell : IGame
{
    private static readonly TimeSpan longestGoodbye = TimeSpan.FromSeconds(5);

    private static readonly string assets = Path.Combine(AppContext.BaseDirectory, "assets");

    private readonly Stage stage = new();

    // Files are read while the window opens.
    private readonly Task openAssets = Task.Run(OpenAssets);
    private readonly MainScene mainScene;
    private SideBars bars;
    private PreLoader loader;
    private Main? main;

    public Shell()
    {
        SaveLoadManager.ReadEarly();
        mainScene = new MainScene(stage, assets);
    }

    /// <summary>Called before the game says its last words, which may take a while.</summary>
    public Action? OnQuit { get; init; }

    public void Start()
    {
        openAssets.GetAwaiter().GetResult();
        mainScene.WaitForTexts();
        bars = new SideBars();
        SetIcon();
        FitStage();
        SystemPanel.stage = stage;
        loader = new PreLoader(stage, mainScene, loaded => main = loaded);
        loader.StartUp();
    }

    public void Step()
    {
        FitStage();
        stage.TakeInput();
        SystemPanel.TakeBackKey();
        if (!loader.IsDone)
            loader.StepFrame();
        try
        {
            main?.StepFrame();
        }
        finally
        {
            stage.Step(Clock.Delta);
            (Outside.Notifications as LocalNotifications)?.Step();
        }
    }

    public void Draw(SKCanvas canvas)
    {
        if (loader.IsDone)
            stage.Draw(canvas);
        else
            loader.Draw(canvas);
    }

    public void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view) => bars.Draw(canvas, window, view);

    public void Focus(bool focused) => main?.OnAppFocus(focused);

    public void Pause(bool paused) => main?.OnAppPause(paused);

    public void Quit()
    {
        OnQuit?.Invoke();
        if (main != null)
            Log.Guard(main.OnAppQuit);

        // At log-off the process may end right after this call.
        Outside.Preferences.Flush();
        SayGoodbye();
    }

    private static void OpenAssets()
    {
        Pictures.Open(Path.Combine(assets, "art.pack"));
        Rigs.Open(Path.Combine(assets, "rigs.pack"));
        Sounds.Open(Path.Combine(assets, "sounds"));
    }

    private static void SetIcon()
    {
        const int SIZE = 128;
        const float DRAWN_SIZE = 512;
        using var icon = new SKBitmap(SIZE, SIZE);
        using var canvas = new SKCanvas(icon);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(SIZE / DRAWN_SIZE);
        Pictures.Get("places/icon#icon").DrawOnce(canvas);
        Desktop.SetIcon(icon);
    }

    private void FitStage()
    {
        stage.Resize(Screen.Width, Screen.Height);
        Pictures.PixelsPerUnit = Screen.Scale;
    }

    /// <summary>The last save still has to reach the backend, which answers from frame to frame.</summary>
    private static void SayGoodbye()
    {
        const int QUIET_FRAMES = 5;
        const int FRAME = 10;
        DateTime end = DateTime.UtcNow + longestGoodbye;
        for (int quiet = 0; quiet < QUIET_FRAMES && DateTime.UtcNow < end; quiet++)
        {
            Thread.Sleep(FRAME);
            FrameTasks.Resume();
            if (Outside.Backend.IsBusy)
                quiet = 0;
        }
    }
}
