using Engine.Host;
using Engine.Motion;
using Engine.Scene;

namespace Tests;

/// <summary>The whole interface over a game, without a window: a finger that taps what can be seen, and frames that pass.</summary>
internal sealed class Screens : IDisposable
{
    public const float FRAME = 1 / 60f;

    public readonly Stage stage = new();
    public readonly UiManager ui;
    public Simulator sim;

    /// <summary>The clips that the screens asked for in the last frame.</summary>
    public List<SoundEvent> sounds = [];

    private readonly Taps taps = new();

    public Screens(Simulator sim)
    {
        Log.IsEnabled = false;
        GameMath.noSeedSource = new Random(1);
        Utility.rng = new Random(1);
        LM.Initialize(ParsedLoc.Load(Path.Combine(Packs.Folder, "texts")));
        Outside.Preferences = new();
        Outside.Backend = new FakeBackend();
        Outside.Links = new FakeLinks();
        this.sim = sim;
        TutorialManager.sim = sim;
        TutorialManager.Done();
        // Nothing wants the player's attention by itself.
        StoreManager.askedToAllowNotifications = true;
        foreach (World world in sim.allWorlds)
        {
            foreach (Unlock unlock in world.unlocks)
                unlock.isCollected = true;
        }
        // During a fight against the clock nothing opens by itself.
        if (sim.activeWorld.activeChallenge is ChallengeStandard adventure)
            adventure.timeLeftBoss = 0f;
        ui = new UiManager();
        stage.Canvas.Children.Add(ui);
        ui.Init(sim, new SoundManager { muteMusic = true });
        ui.OnScreenSizeChanged(new ScreenRes(820, 1458));
        // The curtain has opened by then.
        Pass(2.5f);
    }

    /// <summary>After some weeks: much can still be done, and paid.</summary>
    public static Screens Middle() => new(DevTools.MiddleGame.Create(1));

    public static Screens Grown() => new(DevTools.LongGame.Create(1));

    public void Dispose() => Input.BeginFrame();

    /// <summary>One frame of the interface. The model stands still but takes what the player asks for.</summary>
    public void Step(float dt = FRAME)
    {
        Clock.Advance(dt);
        ui.GetCommand()?.Apply(sim);
        Tweens.Advance(dt, dt);
        ui.UpdateUi(dt, sim, taps);
        stage.Step(dt);
        stage.ArrangeLayouts();
        sounds = [.. UiManager.sounds];
        UiManager.sounds.Clear();
        Input.BeginFrame();
    }

    public void Pass(float seconds)
    {
        for (float time = 0; time < seconds; time += FRAME)
            Step();
    }

    /// <summary>Presses the middle of a button for a while, like a finger: whatever lies over it gets the tap.</summary>
    public void Tap(GameButton button, float seconds = 0.05f)
    {
        Vector2 pixel = GetPixel(button);
        // Taps come at the beginning of a frame.
        Clock.Advance(0f);
        stage.PointerDown(0, pixel);
        Pass(seconds);
        stage.PointerUp(0, pixel);
        Step();
    }

    public Vector2 GetPixel(GameButton button) => stage.ToPixel(button.Node.ToWorld(GetMiddle(button.Node)));

    private static Vector3 GetMiddle(Node node) => new((new Vector2(0.5f) - node.Pivot) * node.Size, 0f);
}
