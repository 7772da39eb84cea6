using System.Globalization;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

/// <summary>Measures how long the game takes to start: in steps, as players see it, or all at once.</summary>
public class LoadScene : Behaviour, IFrameStep
{
    public readonly Label timePassed;
    public readonly Button loadAsync, loadNormal;
    public readonly Slider slider;

    /// <summary>The scene that is being built in the background.</summary>
    public MainScene? asyncLoad;

    /// <param name="load">Makes the scene; whoever shows the game takes it from there.</param>
    public LoadScene(Func<MainScene> load, Action<Main> onLoaded)
    {
        // The loaded game covers this page.
        onLoaded += _ => Log.Message($"The game started in {Cheats.totalLoadTime} s");
        loadAsync = new Button(() =>
        {
            if (asyncLoad != null)
                return;
            Cheats.stopwatch.Start();
            asyncLoad = load();
            asyncLoad.Load(onLoaded);
        });
        loadNormal = new Button(() =>
        {
            if (asyncLoad != null)
                return;
            Cheats.stopwatch.Start();
            load().LoadNow(onLoaded);
        });
        Node.Size = new Vector2(788f, 420f);
        Node.Add(
            DevButtons.Face(Palette.Buy, loadAsync, new(-180f, -90f), new(330f, 100f), out Label steps),
            DevButtons.Face(Palette.Info, loadNormal, new(180f, -90f), new(330f, 100f), out Label once),
            slider = new Slider { Anchor = Anchor.Top, At = new(0f, -210f), Size = new(690f, 48f) },
            timePassed = new Label("0", TextStyles.Title) { Anchor = Anchor.Top, At = new(0f, -300f) });
        (steps.Text, once.Text) = ("Load in steps", "Load at once");
    }

    public void Step(float dt)
    {
        if (asyncLoad == null)
            return;
        slider.Value = asyncLoad.Progress;
        timePassed.Text = (Cheats.stopwatch.ElapsedMilliseconds / 1000f).ToString(CultureInfo.InvariantCulture);
        if (asyncLoad.Progress >= 1f)
            asyncLoad = null;
    }
}
