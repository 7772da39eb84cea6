using System.Collections;
using Engine.Host;
using Engine.Scene;

namespace Core;

/// <summary>Builds the game in steps while something else is on the screen.</summary>
public sealed class MainScene(Stage stage, string assets)
{
    // What needs no main thread is under way from the first moment.
    private readonly Task<ParsedLoc> texts = Task.Run(() => ParsedLoc.Load(Path.Combine(assets, "texts")));

    public float Progress { get; private set; }

    /// <summary>Raises the error where texts are missing: without them the game would never come.</summary>
    public void WaitForTexts() => texts.GetAwaiter().GetResult();

    public void Load(Action<Main> onLoaded) => FrameTasks.Run(Build(onLoaded));

    /// <summary>The same steps in one frame.</summary>
    public void LoadNow(Action<Main> onLoaded)
    {
        WaitForTexts();
        IEnumerator steps = Build(onLoaded);
        while (steps.MoveNext())
        {
        }
    }

    private IEnumerator Build(Action<Main> onLoaded)
    {
        yield return Wait.For(texts);
        Progress = 0.4f;
        yield return null;

        // The save may hold the reward of a video that the last run's end cut off.
        new RewardedAdManager { canGiveCrashReward = true }.StartUp();
        new AppsFlyerTrackerCallbacks().StartUp();
        stage.Canvas.Children.Add(new DConsole.DLogConsole());
        var uiManager = new UiManager();
        stage.Canvas.Children.Add(uiManager);
        var main = new Main
        {
            stage = stage,
            parsedLoc = texts.Result,
            uiManager = uiManager,
            renderManager = new RenderManager(stage),
            soundManager = new SoundManager()
        };
        Log.Guard(main.StartUp);
        Progress = 1f;
        onLoaded(main);
    }
}
