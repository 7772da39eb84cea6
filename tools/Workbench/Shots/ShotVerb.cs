using System.Numerics;
using Core;
using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using SkiaSharp;
using Ui;
using Workbench.Gallery;

namespace Workbench.Shots;

/// <summary>Draws a screen to a picture, without a window. A new screen adds its line to <see cref="screens"/>.</summary>
internal static class ShotVerb
{
    private const float FRAME = 1 / 30f;

    private static readonly Dictionary<string, Action<Stage, Options>> screens = new()
    {
        ["widgets"] = (stage, _) => WidgetSheet.Build(stage),
        ["gallery"] = (stage, _) => stage.Canvas.Add(new GalleryScene()),
    };

    static ShotVerb()
    {
        foreach (UiState state in Enum.GetValues<UiState>())
            screens[state.ToString()] = (stage, options) => ScreenShot.Build(stage, state, options);
        foreach (string place in Fight.Places)
            screens["fight-" + place] = (stage, options) => stage.Root.Add(new Fight(stage, place, options));
        foreach (string part in Parade.Parts)
            screens["parade-" + part] = (stage, _) => stage.Root.Add(new Parade(stage, part));
    }

    /// <summary>What the command line asks for; a save is a file as the game writes it.</summary>
    internal sealed record Options(string[] Args, bool IsGame = true)
    {
        private readonly int[] size = [.. (Find(Args, "--size") ?? "820x1458").Split('x').Select(int.Parse)];

        public string? Save => Get("--save");
        public SKRectI Window => SKRectI.Create(size[0], size[1]);

        /// <summary>Sheets take all of the picture, the game as much as it would of a window.</summary>
        public SKRectI View => IsGame ? Letterbox.Fit(size[0], size[1]) : Window;
        public int Width => View.Width;
        public int Height => View.Height;

        public string? Get(string name) => Find(Args, name);

        public bool Has(string name) => Args.Contains(name);

        private static string? Find(string[] args, string name) => Array.IndexOf(args, name) is var i && i >= 0 && i + 1 < args.Length ? args[i + 1] : null;
    }

    public static int Run(string[] args)
    {
        if (args.Length < 2 || !screens.TryGetValue(args[0], out Action<Stage, Options>? build))
        {
            Console.WriteLine(string.Join('\n', screens.Keys.Order(StringComparer.Ordinal)));
            return args.Length == 0 ? 0 : 2;
        }

        var options = new Options(args[2..], Enum.TryParse<UiState>(args[0], out _) || args[0].StartsWith("fight-", StringComparison.Ordinal));
        var stage = new Stage();
        stage.Resize(options.Width, options.Height);
        Pictures.PixelsPerUnit = options.Width / Screen.CANVAS_WIDTH;
        build(stage, options);
        // Until the curtain has opened, it takes all taps.
        if (options.Get("--taps") != null)
            Step(stage, 2.5f);
        foreach (string tap in (options.Get("--taps") ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries))
            Tap(stage, options.View, [.. tap.Split(',').Select(float.Parse)], float.Parse(options.Get("--pace") ?? "0.5"));
        Step(stage, float.Parse(options.Get("--after") ?? "0.5"));

        // Several frames side by side, to judge movements.
        int frames = int.Parse(options.Get("--frames") ?? "1");
        float every = int.Parse(options.Get("--every") ?? "1") * FRAME;
        int columns = Math.Min(frames, int.Parse(options.Get("--columns") ?? "6"));
        int[] cut = [.. (options.Get("--cut") ?? $"0,0,{options.Window.Width},{options.Window.Height}").Split(',').Select(int.Parse)];
        using var surface = SKSurface.Create(new SKImageInfo(columns * cut[2], (frames + columns - 1) / columns * cut[3]));
        for (int i = 0; i < frames; i++)
        {
            using var window = SKSurface.Create(new SKImageInfo(options.Window.Width, options.Window.Height));
            Draw(stage, window.Canvas, options);
            surface.Canvas.Save();
            surface.Canvas.ClipRect(SKRect.Create(i % columns * cut[2], i / columns * cut[3], cut[2], cut[3]));
            surface.Canvas.DrawSurface(window, i % columns * cut[2] - cut[0], i / columns * cut[3] - cut[1]);
            surface.Canvas.Restore();
            Step(stage, every);
        }

        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(args[1]);
        png.SaveTo(stream);
        return 0;
    }

    private static void Draw(Stage stage, SKCanvas canvas, Options options)
    {
        SKRectI view = options.View;
        if (view != options.Window)
            new SideBars().Draw(canvas, options.Window, view);
        canvas.Save();
        canvas.Translate(view.Left, view.Top);
        canvas.ClipRect(SKRect.Create(view.Width, view.Height));
        stage.Draw(canvas);
        canvas.Restore();
    }

    private static void Tap(Stage stage, SKRectI view, float[] pixel, float pace)
    {
        var place = new Vector2(pixel[0] - view.Left, stage.ViewSize.Y - (pixel[1] - view.Top));
        Step(stage, pace);
        if (pixel.Length > 2)
        {
            stage.Wheel(place, new Vector2(0, pixel[2]));
            return;
        }

        stage.PointerDown(0, place);
        Step(stage, FRAME * 2);
        stage.PointerUp(0, place);
    }

    private static void Step(Stage stage, float seconds)
    {
        for (float time = 0; time < seconds - FRAME / 2; time += FRAME)
        {
            stage.Step(FRAME);
            Tweens.Advance(FRAME, FRAME);
            // What fits its text to a button goes by the width of the frame before.
            stage.ArrangeLayouts();
        }
    }
}
