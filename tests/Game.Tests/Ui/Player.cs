using Engine.Host;
using Engine.Scene;
using Engine.Storage;
using SkiaSharp;

namespace Tests;

/// <summary>
/// Somebody in front of the whole program, without a window and with a clock that runs as fast as the machine can:
/// looks at the screen, taps on it, closes the game and comes back.
/// </summary>
internal sealed class Player : IDisposable
{
    private const float FRAME = 1 / 30f;
    private const int FINGER = 1;

    private static readonly TimeSpan longestStart = TimeSpan.FromSeconds(60);

    /// <summary>What the log called an error.</summary>
    public readonly List<string> errors = [];

    /// <summary>Called at the end of every frame.</summary>
    public Action? onFrame;

    private readonly List<string> log = [];
    private readonly DirectoryInfo home = Directory.CreateTempSubdirectory("varnholt");
    private readonly FakeBackend backend = new();
    private readonly Preferences preferences = new();
    private readonly Settings settings = new();
    private readonly bool wasLogging = Log.IsEnabled;
    private readonly TextWriter output = Console.Error;
    private Shell shell;

    /// <param name="game">What was played before; nothing for a new player.</param>
    /// <param name="isTaught">No lesson of that game is still to come.</param>
    public Player(Simulator? game = null, bool isTaught = true)
    {
        Console.SetError(TextWriter.Null);
        // With a way to the makers and to other players.
        foreach (string name in (string[])["link.support", "link.wiki", "link.community"])
            settings.Set(name, "https://example.org");
        if (game != null)
            Store(game, isTaught);
        Log.IsEnabled = true;
        Log.Written += Listen;
        Start();
    }

    public static UiManager Ui => Main.instance.uiManager;
    public static Simulator Sim => Main.instance.sim;
    public static Stage Stage => Main.instance.stage;

    public void Dispose()
    {
        Log.Written -= Listen;
        Log.IsEnabled = wasLogging;
        Console.SetError(output);
        FreshProcessAttribute.start.PutBack();
        home.Delete(recursive: true);
    }

    private void Start(float frame = FRAME)
    {
        TrustedTime.CancelReady();
        Outside.OpenLocal(home.FullName, "", settings, preferences);
        Outside.Links = new FakeLinks();
        Outside.Backend = backend;
        // It would write into the folder beside the game, even while that is deleted.
        Outside.Attribution = null!;
        Screen.Resize(820, 1458);
        shell = new Shell();
        shell.Start();
        // Files are read beside the frames, and take their time.
        DateTime latest = DateTime.UtcNow + longestStart;
        while (Main.instance == null || !TrustedTime.IsReady())
        {
            Assert.True(DateTime.UtcNow < latest, "The game does not start.");
            Step(frame);
            Thread.Sleep(1);
        }
        GameMath.noSeedSource = new Random(1);
        Utility.rng = new Random(1);
        Pass(frame == FRAME ? 2f : 0f);
    }

    /// <summary>Closes the program and opens it again after a while.</summary>
    /// <param name="frame">How long each frame of the start takes.</param>
    public void StayAway(TimeSpan time, float frame = FRAME)
    {
        shell.Quit();
        backend.time = TrustedTime.Get() + time;
        FreshProcessAttribute.start.PutBack();
        Start(frame);
    }

    /// <summary>Minimises the window, or brings it back.</summary>
    public void Show(bool isShown) => shell.Focus(isShown);

    /// <summary>The computer sleeps with the game open.</summary>
    public void Sleep(TimeSpan time)
    {
        shell.Focus(false);
        backend.time = TrustedTime.Get() + time;
        shell.Pause(true);
        shell.Pause(false);
        shell.Focus(true);
    }

    private void Store(Simulator game, bool isTaught)
    {
        Outside.Preferences = preferences;
        Outside.Backend = backend;
        // That was today: an earlier clock would empty the mines and hold back all that is free.
        backend.time = GameMath.GetNow();
        TutorialManager.sim = game;
        if (isTaught)
            TutorialManager.Done();
        StoreManager.askedToAllowNotifications = true;
        SaveLoadManager.Save(game, false, DateTime.MaxValue);
        FreshProcessAttribute.start.PutBack();
    }

    public void Pass(float seconds)
    {
        for (float time = 0f; time < seconds; time += FRAME)
            Step();
    }

    /// <summary>Whether a tap on the middle of the button would reach it now.</summary>
    public bool CanTap(GameButton button)
    {
        // Rows are laid out for drawing, and nobody draws here.
        Stage.ArrangeLayouts();
        return IsInReach(button) && IsInView(Stage.ToPixel(GetMiddle(button.raycastTarget)));
    }

    // The window hears no tap beside the view.
    private static bool IsInView(Vector2 pixel) =>
        pixel.X >= 0f && pixel.Y >= 0f && pixel.X < Stage.ViewSize.X && pixel.Y < Stage.ViewSize.Y;

    private static bool IsInReach(GameButton button) =>
        button.Node.ActiveInHierarchy && button.interactable && Find(Stage.ToPixel(GetMiddle(button.raycastTarget))) == button;

    public void Tap(GameButton button)
    {
        Assert.True(CanTap(button), $"{button.Node.Name} cannot be tapped in {Ui.state}.");
        Tap(Stage.ToPixel(GetMiddle(button.raycastTarget)));
    }

    public void Tap(Vector2 pixel, float frame = FRAME)
    {
        Input.Add(new PointerEvent(FINGER, PointerPhase.Began, pixel, true));
        Step(frame);
        Step(frame);
        Input.Add(new PointerEvent(FINGER, PointerPhase.Ended, pixel, false));
        Step(frame);
    }

    /// <summary>A click that takes no time, as programs make it.</summary>
    public void Click(Vector2 pixel)
    {
        Input.Add(new PointerEvent(FINGER, PointerPhase.Began, pixel, true));
        Input.Add(new PointerEvent(FINGER, PointerPhase.Ended, pixel, false));
        Step(FRAME);
    }

    /// <summary>Every button that a tap would reach now, and where. Lists go on beside the view: nobody has to scroll them.</summary>
    public List<(GameButton Button, Vector2 Pixel)> GetButtons()
    {
        var buttons = new List<GameButton>();
        Ui.Node.FindAll(buttons);
        Stage.ArrangeLayouts();
        return [.. buttons.Where(IsInReach).Select(button => (button, Stage.ToPixel(GetMiddle(button.raycastTarget))))];
    }

    /// <summary>The first button on the way that the lesson's arrow points.</summary>
    public GameButton? FollowArrow()
    {
        const float STEP = 0.02f;
        Node arrow = Ui.panelTutorial.imageArrow;
        if (!arrow.ActiveInHierarchy)
            return null;
        Vector3 way = -arrow.Up * STEP;
        Vector3 point = arrow.Position;
        for (int i = 0; i < 40; i++, point += way)
        {
            if (Find(Stage.ToPixel(point)) is { interactable: true } button)
                return button;
        }
        return null;
    }

    /// <summary>Ends the test with a picture of the screen.</summary>
    public void Fail(string message)
    {
        string file = Path.Combine(AppContext.BaseDirectory, "screen.png");
        Photograph(file);
        Assert.Fail($"{message} A picture is in {file}. The last lines of the log:\n{string.Join("\n", log.TakeLast(40))}");
    }

    public void Photograph(string file)
    {
        using var bitmap = new SKBitmap(Screen.Width, Screen.Height);
        Draw(bitmap);
        using SKData png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }

    public void Draw(SKBitmap bitmap)
    {
        using var canvas = new SKCanvas(bitmap);
        shell.Draw(canvas);
    }

    private static GameButton? Find(Vector2 pixel)
    {
        for (Node? node = Stage.TargetAt(pixel); node != null; node = node.Parent)
        {
            if (node.Get<GameButtonHandler>() is { } handler)
                return handler.gameButton;
        }
        return null;
    }

    /// <summary>One frame.</summary>
    public void Step(float seconds = FRAME)
    {
        FrameLoop.Step(shell, seconds);
        onFrame?.Invoke();
        Input.BeginFrame();
    }

    private void Listen(string text, string stack, LogKind kind)
    {
        log.Add(text);
        if (kind is LogKind.Error or LogKind.Exception)
            errors.Add(text + "\n" + stack);
    }

    private static Vector3 GetMiddle(Node node) => node.ToWorld(new Vector3((new Vector2(0.5f) - node.Pivot) * node.Size, 0f));
}
