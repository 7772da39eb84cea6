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
        ["gallery"] = (stage, _) => stage.Canvas.Add(new GalleryScene()),
    };

    static ShotVerb()
    {
        foreach (string place in StagedFight.Places)
            screens["staged-" + place] = (stage, _) => StagedFight.Build(stage, place);
        foreach (UiState state in Enum.GetValues<UiState>())
            screens[state.ToString()] = (stage, options) => ScreenShot.Build(stage, state, options);
    }

    /// <summary>What the command line asks for; a save is a file as the game writes it.</summary>
    internal sealed record Options(string? Save, int Width, int Height, float After);

    public static int Run(string[] args)
    {
        if (args.Length < 2 || !screens.TryGetValue(args[0], out Action<Stage, Options>? build))
        {
            Console.WriteLine(string.Join('\n', screens.Keys.Order(StringComparer.Ordinal)));
            return args.Length == 0 ? 0 : 2;
        }

        Options options = Read(args[2..]);
        var stage = new Stage();
        stage.Resize(options.Width, options.Height);
        Pictures.PixelsPerUnit = options.Width / Screen.CANVAS_WIDTH;
        build(stage, options);
        for (float time = 0; time < options.After; time += FRAME)
        {
            stage.Step(FRAME);
            Tweens.Advance(FRAME, FRAME);
        }

        using var surface = SKSurface.Create(new SKImageInfo(options.Width, options.Height));
        stage.Draw(surface.Canvas);
        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(args[1]);
        png.SaveTo(stream);
        return 0;
    }

    private static Options Read(string[] args)
    {
        string? Value(string name) => Array.IndexOf(args, name) is var i && i >= 0 && i + 1 < args.Length ? args[i + 1] : null;
        string[] size = (Value("--size") ?? "820x1458").Split('x');
        return new Options(Value("--save"), int.Parse(size[0]), int.Parse(size[1]), float.Parse(Value("--after") ?? "0.5"));
    }
}
