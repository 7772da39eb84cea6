using Engine.Drawing;
using Engine.Host;
using Engine.Rigs;
using Engine.Scene;
using Engine.Sound;
using SkiaSharp;

/// <summary>Carries the host's frames and events to the loading picture and then to the game.</summary>
internal sealed class Shell : IGame
{
    private static readonly TimeSpan longestGoodbye = TimeSpan.FromSeconds(5);

    private readonly Stage stage = new();
    private SideBars bars;
    private PreLoader loader;
    private Main? main;

    public void Start()
    {
        string assets = Path.Combine(AppContext.BaseDirectory, "assets");
        Pictures.Open(Path.Combine(assets, "art.pack"));
        Rigs.Open(Path.Combine(assets, "rigs.pack"));
        Sounds.Open(Path.Combine(assets, "sounds"));
        bars = new SideBars();
        FitStage();
        SystemPanel.stage = stage;
        loader = new PreLoader(stage, new MainScene(stage, assets), loaded => main = loaded);
        loader.StartUp();
    }

    public void Step()
    {
        FitStage();
        stage.TakeInput();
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

    public void Draw(SKCanvas canvas) => stage.Draw(canvas);

    public void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view) => bars.Draw(canvas, window, view);

    public void Focus(bool focused) => main?.OnAppFocus(focused);

    public void Pause(bool paused) => main?.OnAppPause(paused);

    public void Quit()
    {
        if (main != null)
            Log.Guard(main.OnAppQuit);
        SayGoodbye();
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
