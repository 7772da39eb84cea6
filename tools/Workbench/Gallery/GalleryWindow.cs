using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Engine.Storage;
using Engine.Widgets;
using SkiaSharp;

namespace Workbench.Gallery;

/// <summary>A long page to scroll through and touch, or as one tall picture.</summary>
internal sealed class GalleryWindow(Node page) : IGame
{
    private const float FRAME = 1 / 30f;
    private const int FRAMES_BEFORE_PICTURE = 19; // until everything that moves is under way

    private readonly Stage stage = new();

    /// <summary>What moves everything; a game that takes the window over brings its own.</summary>
    public Action<float> Motion { get; set; } = static dt => Tweens.Advance(dt, dt);

    public static int Show(Node page, string title) => new GalleryWindow(page).Show(title);

    public int Show(string title)
    {
        Pictures.Immediate = false;
        return Desktop.Run(this, title, new Settings());
    }

    public static int Save(Node page, string file)
    {
        var gallery = new GalleryWindow(page);
        gallery.stage.Canvas.Add(page);
        gallery.stage.ArrangeLayouts();
        int height = (int)page.Height;
        gallery.stage.Resize((int)Screen.CANVAS_WIDTH, height);
        for (int i = 0; i < FRAMES_BEFORE_PICTURE; i++)
        {
            gallery.Step(FRAME);
            FrameTasks.Resume();
        }
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.CANVAS_WIDTH, height));
        gallery.Draw(surface.Canvas);
        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        png.SaveTo(stream);
        return 0;
    }

    public void Start() => stage.Canvas.Add(new ScrollView { Anchor = Anchor.Fill, Content = page });

    public void Step()
    {
        stage.Resize(Screen.Width, Screen.Height);
        Pictures.PixelsPerUnit = Screen.Scale;
        stage.TakeInput();
        Step(Clock.Delta);
    }

    public void Draw(SKCanvas canvas)
    {
        canvas.Clear(Palette.HeroesWall.ToSkia());
        stage.Draw(canvas);
    }

    public void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view) => canvas.Clear(Palette.Ink.ToSkia());

    public void Focus(bool focused) { }

    public void Pause(bool paused) { }

    public void Quit() { }

    private void Step(float dt)
    {
        stage.Step(dt);
        Motion(dt);
    }
}
