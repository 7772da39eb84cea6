using System.Collections;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Engine.Sound;
using Engine.Widgets;
using SkiaSharp;

namespace Core;

/// <summary>The loading picture: it fades in its bar, has the game built behind it and leaves when that stands.</summary>
public sealed partial class PreLoader
{
    private const float LEAVE_AFTER = 0.6f;
    private const float FIRST_SCALE = 1.2f;

    public Bar loadingBar;
    public Node loadingBarCan;
    public Label loadingText;
    public Label playfabId;
    public float animTimer;
    public float animDur = 0.3f;
    public bool triggered;

    private readonly Stage stage;
    private readonly MainScene mainScene;
    private readonly Action<Main> onLoaded;
    private SKSurface? nobody;

    public PreLoader(Stage stage, MainScene mainScene, Action<Main> onLoaded)
    {
        this.stage = stage;
        this.mainScene = mainScene;
        this.onLoaded = onLoaded;
        Build();
    }

    /// <summary>The picture is gone.</summary>
    public bool IsDone => root.IsDestroyed;

    public void StartUp()
    {
        loadingBarCan.Alpha = 0f;
        loadingBarCan.Scale = new Vector3(FIRST_SCALE);
        playfabId.Active = false;
        picture.Prepare();
    }

    public void StepFrame()
    {
        if (Input.MouseDown || Input.Touches.Count > 0)
            ShowPlayfabId();
        if (animTimer < animDur)
        {
            animTimer += Clock.Delta;
            float shown = Easing.CircEaseOut(Math.Min(animTimer, animDur), 0f, 1f, animDur);
            loadingBarCan.Alpha = shown;
            loadingBarCan.Scale = new Vector3(FIRST_SCALE - (FIRST_SCALE - 1f) * shown);
        }
        else if (!triggered)
        {
            triggered = true;
            loadingBarCan.Alpha = 1f;
            loadingBarCan.Scale = Vector3.One;
            mainScene.Load(OnSceneLoaded);
        }

        if (triggered)
        {
            loadingBar.Value = mainScene.Progress;
            loadingText.Text = "LOADING...\n" + mainScene.Progress.ToString("P0");
        }
    }

    /// <summary>Shows the picture alone. The game behind it is drawn for nobody, so that its pictures are ready in time.</summary>
    public void Draw(SKCanvas canvas)
    {
        stage.Draw(canvas, root);
        if (nobody != null)
            stage.Draw(nobody.Canvas);
    }

    /// <summary>For players who ask for help.</summary>
    public void ShowPlayfabId()
    {
        string id = Outside.Preferences.GetString("CurrentPlayfabId");
        if (playfabId.Active || id.Length == 0)
            return;
        playfabId.Text = "ID: " + id;
        playfabId.Active = true;
    }

    private void OnSceneLoaded(Main main)
    {
        nobody = SKSurface.CreateNull(Screen.Width, Screen.Height);
        root.ToFront();
        Sounds.PrepareEarly();
        onLoaded(main);
        FrameTasks.Run(UnloadScene());
    }

    private IEnumerator UnloadScene()
    {
        // The next frame's time is that of the loading.
        yield return null;
        yield return Wait.Seconds(LEAVE_AFTER);
        root.Destroy();
        nobody?.Dispose();
        Log.Message($"Ready after {Clock.SinceStart:F2} s.");
    }
}
